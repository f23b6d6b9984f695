import { TouchableOpacity, View } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { GenericCard } from '#/components/cards/GenericCard';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrency } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import type { TransactionEntry } from '../LeaseForTenant';
import { isCharge, openTransaction, pageOf } from '../openTransaction';
import { recentDate } from '../recentDate';

type Props = { title: string; entries: TransactionEntry[]; leaseId: number };

const dateWidth = '31%';
const head = { fontSize: 14, color: Colors.label };

/** Transactions of a lease; a tap opens the receipt or invoice. */
export function TransactionsCard({ title, entries, leaseId }: Props) {
  if (!entries.length) return null;
  const { date, details, amount } = strings.leaseDetails.forTenant;
  return (
    <GenericCard title={title}>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <Text style={[head, { width: dateWidth }]}>{date}</Text>
        <Text style={[head, { flex: 1 }]}>{details}</Text>
        <Text style={head}>{amount}</Text>
      </View>
      {entries.slice(0, 120).map((entry, index) => (
        <Row key={`${entry.transaction.id} ${index}`} entry={entry} leaseId={leaseId} isFirst={!index} />
      ))}
    </GenericCard>
  );
}

function Row({ entry, leaseId, isFirst }: { entry: TransactionEntry; leaseId: number; isFirst: boolean }) {
  const { transaction, details } = entry;
  const date = useNow(() => recentDate(entry.date));
  const { transactionType, status, paymentMethod, isDeposit } = transaction;
  const canOpen = !!pageOf(transaction);
  const open = useTap(() => openTransaction(transaction, leaseId));
  const isRefund = transactionType === 'Refund';
  const isCard = ['DebitCard', 'CreditCard'].includes(paymentMethod ?? '');
  const isWaiting = ['Pending', 'Upcoming'].includes(status ?? '') && (isRefund || !isCard);
  const [depositText, depositColor] = (isDeposit && depositTags()[transactionType]) || [];
  return (
    <TouchableOpacity
      accessibilityRole={canOpen ? 'link' : undefined}
      disabled={!canOpen}
      onPress={open}
      style={{
        gap: 5,
        paddingVertical: 10,
        borderTopWidth: isFirst ? 0 : 1,
        borderColor: Colors.MONO_4,
      }}
    >
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <Text style={{ width: dateWidth, color: canOpen ? Colors.governorBay : Colors.label }}>{date}</Text>
        <Text style={{ flex: 1 }}>{details}</Text>
        <Text
          style={{
            textAlign: 'right',
            color: isCharge(transaction) ? Colors.red_2 : Colors.MONO_1,
            textDecorationLine: status === 'Failed' ? 'line-through' : undefined,
          }}
        >
          {`${isCharge(transaction) || isRefund ? '' : '- '}$${toCurrency(transaction.totalAmount)}`}
        </Text>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 5 }}>
        {isWaiting && <Tag text={getText(`enums.status.${status}`)} tagColor="blue" />}
        {status === 'Failed' && <Tag text={strings.enums.status.Failed} tagColor="red" />}
        {isRefund && <Tag text={strings.enums['customInvoiceCategory-Refund']} tagColor="green" />}
        <Tag text={depositText} tagColor={depositColor} />
      </View>
    </TouchableOpacity>
  );
}

function depositTags(): Record<string, [string, string]> {
  const texts = strings.leaseDetails.forTenant;
  return {
    DepositPayment: [texts.depositPayment, 'grey'],
    DepositCharge: [texts.depositCharge, 'yellow'],
    RefundDepositPayment: [texts.depositRefund, 'blue'],
    WithholdDepositCharge: [texts.depositWithholdCharge, 'blue'],
  };
}
