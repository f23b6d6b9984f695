import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateButton } from '#/components/buttons/CreateButton';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { ShowingRow } from '../Showing';
import { Showing } from '../Showing';
import { scheduleShowing } from '../scheduleShowing';
import type { ShowingFigures } from './ShowingBoard';
import { ShowingBoard } from './ShowingBoard';
import { ShowingListItem } from './ShowingListItem';

/** The visits of lead contacts, cancelled ones too. */
export default function ShowingList() {
  const service = new DataService<ShowingRow>(Showing, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.showing.reloadCount);
  const user = useSelector(({ panel }: RootState) => panel.user.profile);
  const [permissions, setPermissions] = useState<{ canCreateShowing?: boolean } | null>();
  const [figures, setFigures] = useState<ShowingFigures>();
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => (
          <ShowingListItem {...row} onOpen={(showing) => service.navigateToDetails(showing, isConnected)} />
        )}
        isCardItem
        isUsingNewFilters
        isShowingCancelledItems
        plusHeader={<ShowingBoard data={figures} />}
        updateDashboardData={setFigures}
        shouldResync={reloadCount}
        onSynced={setPermissions}
      />
      {permissions?.canCreateShowing && (
        <CreateButton label={strings.showing.createTitle} onPress={() => scheduleShowing(user)} />
      )}
    </View>
  );
}
