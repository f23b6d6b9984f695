import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import type { ListModel } from '#/network/ListModel';
import { useCanViewFigures } from '../useFigures';
import { CreateDepositButton } from './CreateDepositButton';
import { DepositBoard, useLastDeposit } from './DepositBoard';

interface Permissions {
  canCreatePayments?: boolean;
  canCreateOnlineDepositPayments?: boolean;
}

type Props<Row> = {
  of: ListModel<Row>;
  renderItem: (row: ListRowProps<Row> & { onOpen?: () => void }) => ReactNode;
};

/** A list of deposits. A row opens its lease at the tab of its deposits. */
export function DepositList<Row extends Record<string, any>>({ of, renderItem }: Props<Row>) {
  const service = new DataService<Row>(of, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const [permissions, setPermissions] = useState<Permissions | null>(null);
  const canOpen = hasPage('LeasesDetails');
  const open = (row: Row) => service.navigateToDetails({ ...row, screen: 'SecurityDeposit' }, isConnected);
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => renderItem({ ...row, onOpen: canOpen ? () => open(row.item) : undefined })}
        isCardItem
        isUsingNewFilters
        shouldResync={useLastDeposit()}
        onSynced={setPermissions}
        plusHeader={useCanViewFigures() && <DepositBoard of={of} />}
      />
      {permissions?.canCreatePayments && (
        <CreateDepositButton
          canAddDepositPayment
          canCreateDepositCharge={permissions.canCreateOnlineDepositPayments}
        />
      )}
    </View>
  );
}
