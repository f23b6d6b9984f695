import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateButton } from '#/components/buttons/CreateButton';
import { CustomFilterHeader } from '#/components/filters/CustomFilterHeader';
import { CustomFiltersDialog } from '#/components/filters/CustomFiltersDialog';
import { SearchList } from '#/components/lists/SearchList';
import { toCustomFilters } from '#/core/filters/customFilters';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { LeadContactRow } from '../LeadContact';
import { LeadContact } from '../LeadContact';
import type { LeasingFigures } from '../LeasingBoard';
import { LeasingBoard } from '../LeasingBoard';
import { LeadContactListItem } from './LeadContactListItem';

const fields = { date: 'lastUpdateDate' };

/** Everybody who asked for a place to live, at first those of the last half year. */
export default function LeadContactList() {
  const service = new DataService<LeadContactRow>(LeadContact, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.leadsContact.reloadCount);
  const offlineCount = useSelector(({ panel }: RootState) => panel.leads.offlineCount);
  const [permissions, setPermissions] = useState<{ canCreateLeadContact?: boolean } | null>();
  const [figures, setFigures] = useState<LeasingFigures>();
  const [customFilters, setCustomFilters] = useState(() =>
    toCustomFilters({ date: 'LAST_180_DAYS' }, fields),
  );
  const [isFiltering, setIsFiltering] = useState(false);
  const { last90Days, last180Days } = strings.customFilters.date;
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => (
          <LeadContactListItem
            {...row}
            onOpen={(contact) => service.navigateToDetails(contact, isConnected)}
          />
        )}
        isCardItem
        isUsingNewFilters
        plusHeader={<LeasingBoard of="leads" data={figures} />}
        updateDashboardData={setFigures}
        customFilterComponent={
          <CustomFilterHeader customFilters={customFilters} onClick={() => setIsFiltering(true)} />
        }
        customFilters={customFilters.filters}
        clearCustomFilters={() => setCustomFilters(toCustomFilters({}, fields))}
        offlineCount={offlineCount}
        name={strings.common.lead}
        shouldResync={reloadCount}
        onSynced={setPermissions}
      />
      {permissions?.canCreateLeadContact && (
        <CreateButton
          label={strings.leadsContact.create.createBtn}
          onPress={() => NavigationManager.panel.goTo('LeadContactCreate')}
        />
      )}
      {isFiltering && (
        <CustomFiltersDialog
          choices={customFilters.plainFilters}
          fields={fields}
          dateLabel={strings.leadsContact.filters.lastUpdateDate}
          datePresets={[
            { name: last90Days, value: 'LAST_90_DAYS' },
            { name: last180Days, value: 'LAST_180_DAYS' },
          ]}
          onFinish={setCustomFilters}
          hideModal={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}
