import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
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
import type { LeasingFigures } from '#/pages/Panel/Leads/LeasingBoard';
import { LeasingBoard } from '#/pages/Panel/Leads/LeasingBoard';
import type { InquiryRow } from '../Inquiry';
import { Inquiry } from '../Inquiry';
import { inquiries, inquiryFields } from '../inquirySlices';
import { InquiryListItem } from './InquiryListItem';

const { setCustomFilters } = inquiries.actions;

/** What people ask about buildings and units, at first in the last four months. */
export default function InquiryList() {
  const dispatch = useDispatch();
  const service = new DataService<InquiryRow>(Inquiry, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { customFilters, reloadCount } = useSelector(({ panel }: RootState) => panel.inquiry);
  const [permissions, setPermissions] = useState<{ canCreateInquiries?: boolean } | null>();
  const [figures, setFigures] = useState<LeasingFigures>();
  const [isFiltering, setIsFiltering] = useState(false);
  const { last30Days, last120Days } = strings.customFilters.date;
  const { inquiryStatus, customFilters: labels } = strings.inquiry;
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => (
          <InquiryListItem {...row} onOpen={(inquiry) => service.navigateToDetails(inquiry, isConnected)} />
        )}
        isCardItem
        isUsingNewFilters
        plusHeader={<LeasingBoard of="inquiries" data={figures} />}
        updateDashboardData={setFigures}
        customFilterComponent={
          <CustomFilterHeader customFilters={customFilters} onClick={() => setIsFiltering(true)} />
        }
        customFilters={customFilters.filters}
        clearCustomFilters={() => dispatch(setCustomFilters(toCustomFilters({}, inquiryFields)))}
        shouldResync={reloadCount}
        onSynced={setPermissions}
      />
      {permissions?.canCreateInquiries && (
        <CreateButton
          label={strings.inquiryCreate.createBtn}
          onPress={() => NavigationManager.panel.goTo('InquiryCreate')}
        />
      )}
      {isFiltering && (
        <CustomFiltersDialog
          choices={customFilters.plainFilters}
          fields={inquiryFields}
          statusOptions={[
            { name: inquiryStatus.Open, value: 'Open' },
            { name: inquiryStatus.Closed, value: 'Closed' },
          ]}
          dateLabel={labels.inquiryCreatedDate}
          datePresets={[
            { name: last30Days, value: 'LAST_30_DAYS' },
            { name: last120Days, value: 'LAST_120_DAYS' },
          ]}
          onFinish={(chosen) => dispatch(setCustomFilters(chosen))}
          hideModal={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}
