import { TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { cardStyles } from '#/components/cards/cardStyles';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Timeline } from '#/components/cards/Timeline';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import type { BillPaymentJson } from '../BillPayment';
import { BillPayment } from '../BillPayment';
import { BillService } from '../BillService';
import { textForPaymentMethod } from '../billTexts';
import { CancelButton } from '../CancelButton';
import { reloadBills } from '../expenseSlices';
import { decimal } from '../money';
import { toTimeline } from './toTimeline';

/** A payment with its history, and the way to take it back. */
export default function PaymentDetails({ route }: { route: { params: { id: number } } }) {
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.billPayments);
  const record = useRecord<BillPaymentJson>(new DataService(BillPayment), route.params.id, {
    reloadOn: reloadCount,
  });
  const { data: payment } = record;
  const openBill = useTap(() =>
    NavigationManager.panel.push('ExpensesBillDetails', { id: payment?.billId, name: payment?.billNumber }),
  );
  if (!payment) return <NotLoaded {...record} />;

  const labels = strings.billPayments.row;
  const amount = payment.totalAmount ? `${decimal(payment.totalAmount).toFixed(2)}$` : null;
  const parties = KeyValueCard.rows([
    [labels.payeeName, payment.payeeName],
    [labels.payorName, payment.payorName],
    [labels.building, payment.buildingName],
  ]);
  const billNumber = payment.billNumber && {
    render: () => (
      <KeyValueRow
        title={labels.billNumber}
        viewValue={
          <TouchableOpacity accessibilityRole="link" onPress={openBill}>
            <Text style={[cardStyles.value, { color: Colors.governorBay }]}>{payment.billNumber}</Text>
          </TouchableOpacity>
        }
      />
    ),
  };
  const { cancel } = strings.billPayments;
  return (
    <CardColumn>
      {payment.billPaymentStatus !== 'Cancelled' && (
        <CancelButton
          title={cancel.title}
          message={cancel.message}
          onConfirm={() =>
            submit(() => BillService.cancelPayment(payment.id), { onDone: () => reloadBills(dispatch) })
          }
        />
      )}
      <Card title={payment.billPaymentName} data={billNumber ? [billNumber, ...parties] : parties} />
      <Card
        data={KeyValueCard.rows([
          [labels.totalAmount, amount],
          [labels.paymentMethod, textForPaymentMethod(payment.paymentMethod)],
          [labels.chequeNumber, payment.chequeNumber],
          [labels.datePaid, toDateDisplayFormat(payment.datePaid)],
        ])}
      />
      {!!payment.internalNotes && <Card title={labels.internalNotes} text={payment.internalNotes} />}
      {!!payment.billPaymentHistories?.length && (
        <GenericCard>
          <Timeline data={toTimeline(payment.billPaymentHistories)} />
        </GenericCard>
      )}
    </CardColumn>
  );
}
