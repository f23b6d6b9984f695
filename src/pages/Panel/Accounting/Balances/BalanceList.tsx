import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import { useOpenRow } from '#/frame/useOpenRow';
import type { BalanceRow } from '../Balance';
import { Balance } from '../Balance';
import { ReceivePaymentButton } from '../ReceivePaymentButton';
import { useCanViewFigures } from '../useFigures';
import { BalanceBoard } from './BalanceBoard';
import { BalanceCard } from './BalanceCard';

/** What every lease owes today. */
export default function BalanceList() {
  const service = new DataService<BalanceRow>(Balance, useLoader());
  const open = useOpenRow(service, hasPage('LeasesDetails'));
  const { lastAdded, offlineCount } = useSelector(({ panel }: RootState) => panel.transaction);
  const [permissions, setPermissions] = useState<{ canCreatePayments?: boolean } | null>(null);
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => <BalanceCard {...row} onOpen={open && (() => open(row.item))} />}
        isCardItem
        isUsingNewFilters
        name={strings.leaseDetails.transactions.name}
        offlineCount={offlineCount}
        shouldResync={lastAdded}
        onSynced={setPermissions}
        plusHeader={useCanViewFigures() && <BalanceBoard />}
      />
      {permissions?.canCreatePayments && <ReceivePaymentButton />}
    </View>
  );
}
