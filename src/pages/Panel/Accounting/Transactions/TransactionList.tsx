import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { ReceivePaymentButton } from '../ReceivePaymentButton';
import type { TransactionRow } from '../Transaction';
import { Transaction } from '../Transaction';
import { useCanViewFigures } from '../useFigures';
import { TransactionBoard } from './TransactionBoard';
import { TransactionCard } from './TransactionCard';

const service = new DataService<TransactionRow>(Transaction);

/** The charges, payments and discounts of all leases. */
export default function TransactionList() {
  const { lastAdded, offlineCount } = useSelector(({ panel }: RootState) => panel.transaction);
  const [permissions, setPermissions] = useState<{ canCreatePayments?: boolean } | null>(null);
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={TransactionCard}
        isCardItem
        isUsingNewFilters
        name={strings.leaseDetails.transactions.name}
        offlineCount={offlineCount}
        shouldResync={lastAdded}
        onSynced={setPermissions}
        plusHeader={useCanViewFigures() && <TransactionBoard />}
      />
      {permissions?.canCreatePayments && <ReceivePaymentButton />}
    </View>
  );
}
