import { useDispatch, useSelector } from 'react-redux';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { BillService } from '../BillService';
import { textForBillStatus, textForFrequency } from '../billTexts';
import { CancelButton } from '../CancelButton';
import { recurringBills } from '../expenseSlices';
import { toMoney, toRate } from '../money';
import type { RecurringBillJson } from '../RecurringBill';
import { RecurringBill } from '../RecurringBill';

/** A bill that comes again and again, and the way to stop it. */
export default function RecurringBillDetails({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const isConnected = useSelector(globalSelectors.isConnected);
  const record = useRecord<RecurringBillJson, { canEditRecurringBill?: boolean }>(
    new DataService(RecurringBill),
    id,
  );
  const { data: bill, permissions, reload } = record;
  if (!bill) return <NotLoaded {...record} />;

  const labels = strings.expensesRecurringBills;
  const { billData } = strings.bills;
  const { lineItem } = strings.billCreate;
  const canCancel =
    isConnected && permissions?.canEditRecurringBill && bill.recurringBillStatus !== 'Cancelled';
  return (
    <CardColumn>
      {canCancel && (
        <CancelButton
          title={labels.cancel.title}
          buttonTitle={labels.cancelBillBtn}
          message={labels.cancel.message}
          onConfirm={() =>
            submit(() => BillService.cancelRecurringBill(id), {
              onDone() {
                dispatch(recurringBills.actions.reload());
                reload();
              },
            })
          }
        />
      )}
      <Card
        title={labels.generalBillInfo}
        data={KeyValueCard.rows([
          [labels.billNumber, bill.billNumber],
          [labels.status, textForBillStatus(bill.recurringBillStatus)],
          [labels.startDate, toDateDisplayFormat(bill.startDate)],
          [labels.payor, bill.payorName],
          [labels.buildingName, bill.buildingName],
          [labels.payee, bill.payeeName],
        ])}
      />
      <Card
        title={labels.frequency}
        data={KeyValueCard.rows([
          [labels.frequency, textForFrequency(bill.frequency)],
          [labels.endDate, bill.endDate ? toDateDisplayFormat(bill.endDate) : strings.common.NA],
        ])}
      />
      <Card
        title={labels.amount}
        data={KeyValueCard.rows([
          [billData.subTotal, toMoney(bill.subTotal)],
          ...(bill.taxInfoList ?? []).flatMap(
            ({ taxName, taxAmount, taxRate }): [string, string | undefined][] => [
              [billData.taxName, taxName],
              [billData.taxAmount, toMoney(taxAmount)],
              [billData.taxRate, toRate(taxRate)],
            ],
          ),
        ])}
      />
      {bill.isUseLineItems && (
        <Card
          title={lineItem.lineItemsTitle}
          data={KeyValueCard.rows(
            (bill.lineItemList ?? []).flatMap(
              ({ itemName, quantity, price, amount }): [string, string | undefined][] => [
                [lineItem.item, itemName],
                [lineItem.quantity, quantity?.toString()],
                [lineItem.price, toMoney(price)],
                [lineItem.amount, toMoney(amount)],
              ],
            ),
          )}
        />
      )}
      <Card showContent title={labels.notes} text={bill.internalNotes} />
    </CardColumn>
  );
}
