import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateButton } from '#/components/buttons/CreateButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { NavigationManager } from '#/frame/NavigationManager';
import { useOpenRow } from '#/frame/useOpenRow';
import type { LeaseListPermissions, LeaseRow } from '../Lease';
import { Lease } from '../Lease';
import { ExportRentRollModal } from './ExportRentRollModal';
import { LeaseListItem } from './LeaseListItem';

/** All leases of the company. */
export default function ManagerLeaseList() {
  const service = new DataService<LeaseRow>(Lease, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { displayDetail } = useSelector(menuSelectors.getMenu).leases;
  const reloadCount = useSelector(({ panel }: RootState) => panel.lease.reloadCount);
  const [permissions, setPermissions] = useState<LeaseListPermissions | null>();
  const [isExporting, setIsExporting] = useState(false);
  const open = useOpenRow(service, displayDetail && permissions?.canViewLeasesDetails);

  return (
    <View style={{ flex: 1 }}>
      {isExporting && <ExportRentRollModal onDismiss={() => setIsExporting(false)} />}
      <SearchList
        service={service}
        renderItem={(row) => <LeaseListItem {...row} onOpen={open} />}
        isCardItem
        isUsingNewFilters
        listViewName="Leases"
        shouldResync={reloadCount}
        onSynced={setPermissions}
        plusHeader={
          isConnected &&
          permissions?.canGenerateRentRollReport && (
            <View style={{ marginHorizontal: 10 }}>
              <PrimaryButton
                title={strings.leases.rentRollExport.exportRentRollBtn}
                onPress={() => setIsExporting(true)}
              />
            </View>
          )
        }
      />
      {permissions?.canCreateLeases && (
        <CreateButton
          label={strings.leases.create.createBtn}
          onPress={() => NavigationManager.panel.goTo('LeaseCreate')}
        />
      )}
    </View>
  );
}
