import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { BillTypeTag } from '#/components/labels/BillTypeTag';
import { Separator } from '#/components/labels/Separator';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { ImagesCard } from '#/components/media/ImagesCard';
import { toCurrencyWithDollar } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useSubmit } from '#/frame/useSubmit';
import { BillService } from '../BillService';
import { BillSummary } from '../BillSummary';
import { ApprovalCard } from './ApprovalCard';
import { BillAmountCard } from './BillAmountCard';
import { EnterPayment } from './EnterPayment';
import { RelatedTicketCard } from './RelatedTicketCard';
import type { BillTabProps } from './useBill';
import { useBill } from './useBill';

/** A bill with what can be done about it. */
export default function BillDetails(props: BillTabProps) {
  const record = useBill(props);
  const dispatch = useDispatch();
  const isConnected = useSelector(globalSelectors.isConnected);
  const { submit, isBusy } = useSubmit();
  const [isPaying, setIsPaying] = useState(false);
  const { data: bill, permissions } = record;
  if (!bill) return <NotLoaded {...record} />;

  const texts = strings.expensesBillDetails.details;
  const labels = strings.bills.billData;
  const isDenied = bill.billSubStatus === 'Denied';
  const canPay = isConnected && (bill.amountOwing ?? 0) > 0 && !isDenied;

  const exportBill = () =>
    submit(async () => {
      const file = await BillService.exportBill(bill.id);
      if (!file || !('fileContent' in file)) throw new Error(strings.errors.unexpectedError);
      dispatch(documentsActions.openFileContent(file));
    });

  return (
    <CardColumn>
      {isConnected && permissions?.canApproveAndDenyBill && <ApprovalCard bill={bill} />}
      <View style={{ marginHorizontal: 10, marginTop: 10 }}>
        {canPay && <PrimaryButton title={texts.enterPayment} onPress={() => setIsPaying(true)} />}
        <SecondaryButton title={texts.exportBill} isLoading={isBusy} onPress={exportBill} />
      </View>
      {isPaying && <EnterPayment bill={bill} onClose={() => setIsPaying(false)} />}

      <GenericCard>
        <BillSummary item={bill} />
        <Separator />
        <KeyValueRow title={labels.buildingName} value={bill.buildingName} />
        {!!bill.unitName && <KeyValueRow title={labels.unitName} value={bill.unitName} />}
        {!!bill.projectName && <KeyValueRow title={labels.projectName} value={bill.projectName} />}
        {!!bill.billableType && (
          <>
            <Separator />
            <BillTypeTag billType={bill.billableType} />
          </>
        )}
      </GenericCard>
      <Card
        title={texts.billDetailTitle}
        data={KeyValueCard.rows([
          [labels.amountOwing, toCurrencyWithDollar(bill.amountOwing)],
          [labels.totalAmount, toCurrencyWithDollar(bill.totalAmount)],
          [labels.amountPaid, toCurrencyWithDollar(bill.amountPaid)],
          [labels.notAppliedPaymentAmount, toCurrencyWithDollar(bill.notAppliedPaymentAmount)],
        ])}
      />
      <Card
        title={texts.expensesCategoryTitle}
        data={[
          ...KeyValueCard.rows([
            [labels.category, bill.expenseCategoryName],
            [labels.subCategory, bill.expenseSubCategoryName],
            [labels.tags, bill.billTags?.join(', ')],
          ]),
          // Under its label, where it has no end.
          ...KeyValueCard.rows([[labels.description, bill.description]], true),
        ]}
      />
      {!!bill.issueGeneratedId && <RelatedTicketCard bill={bill} canEdit={permissions?.canEditBill} />}
      <BillAmountCard bill={bill} />
      <ImagesCard
        cardTitle={texts.receiptTitle}
        images={(bill.billReceiptImages ?? []).map(({ id, previewUrl }) => ({ id, url: previewUrl }))}
      />
    </CardColumn>
  );
}
