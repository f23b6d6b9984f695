import { View } from 'react-native';
import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { Tag } from '#/components/labels/Tag';
import { TipsRow } from '#/components/labels/TipsRow';
import { Colors } from '#/components/theme/Colors';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { TenantTransaction } from '../LeaseForTenant';
import { manualPaymentStatus } from '../paymentStatus';
import { Issuer } from './Issuer';
import { StatusBar } from './StatusBar';

type Props = { route: { params: { item: TenantTransaction } } };

/** The receipt of a payment that the company entered by hand. */
export default function ManualReceipt({ route: { params } }: Props) {
  const { item } = params;
  const texts = strings.leaseDetails.receipt;
  const status = manualPaymentStatus(item.status);
  const isRefund = ['DepositRefund', 'RefundDepositPayment'].includes(item.transactionType);
  const isDeposit = item.isDeposit || isRefund || item.transactionType === 'DepositPayment';
  const kind = (isDepositRefund: boolean) =>
    strings.enums[`customInvoiceCategory-${isDepositRefund ? 'DepositRefund' : 'DepositPayment'}`];
  return (
    <CardColumn>
      <GenericCard title={texts.paymentReceipt}>
        <Issuer />
        <StatusBar {...status} />
        {isDeposit && (
          <Tag text={kind(isRefund)} tagColor={isRefund ? 'blue' : 'grey'} styles={{ marginBottom: 5 }} />
        )}
        <CardData
          isWhole
          data={[
            ...(isDeposit
              ? [
                  {
                    key: texts.description,
                    value: kind(item.manualPaymentReceiptDescription === 'DepositRefund'),
                  },
                ]
              : []),
            { key: texts.buildings, value: item.buildings?.join(', ') },
            { key: texts.spaces, value: item.spaces?.join(', ') },
            { key: texts.enteredBy, value: strings.common.enteredByManager },
            { key: texts.paymentMethod, value: getText(`enums.paymentMethod-${item.paymentMethod}`) },
            { key: texts.paymentId, value: item.transactionId },
            { key: texts.transactionStatus, value: status.text },
            { key: texts.paymentAmount, value: toCurrencyWithDollar(item.totalAmount) },
            { key: texts.datePaid, value: toDateDisplayFormat(item.effectiveOn) },
            { key: texts.referenceTransactionID, value: item.referenceTransactionId },
          ].filter(({ value }) => value)}
        />
        <View style={{ marginTop: 10 }}>
          <TipsRow
            textIsBold
            color={Colors.blue_6}
            title={item.transactionType === 'RefundDepositPayment' ? texts.noteRefund : texts.note}
          />
        </View>
      </GenericCard>
    </CardColumn>
  );
}
