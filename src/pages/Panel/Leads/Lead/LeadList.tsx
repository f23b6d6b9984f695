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
import { menuSelectors } from '#/frame/menu';
import { NavigationManager } from '#/frame/NavigationManager';
import type { LeadRow } from '../Lead';
import { Lead } from '../Lead';
import { LeadListItem } from './LeadListItem';

/** The older leads: one request each, with its own status. */
export default function LeadList() {
  const service = new DataService<LeadRow>(Lead, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { displayDetail } = useSelector(menuSelectors.getMenu).leads;
  const { reloadCount, offlineCount } = useSelector(({ panel }: RootState) => panel.leads);
  const [permissions, setPermissions] = useState<{ canCreateLeads?: boolean } | null>();
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => (
          <LeadListItem
            {...row}
            onOpen={displayDetail ? (lead) => service.navigateToDetails(lead, isConnected) : undefined}
          />
        )}
        isCardItem
        isUsingNewFilters
        listViewName="Leads"
        offlineCount={offlineCount}
        name={strings.common.lead}
        shouldResync={reloadCount}
        onSynced={setPermissions}
      />
      {permissions?.canCreateLeads && (
        <CreateButton
          label={strings.leads.createTitle}
          onPress={() => NavigationManager.panel.push('LeadCreate')}
        />
      )}
    </View>
  );
}
