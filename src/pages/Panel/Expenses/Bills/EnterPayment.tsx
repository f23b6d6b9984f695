import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import type { Dayjs } from '#/core/dates';
import { noonOf } from '#/core/dates';
import { toCurrency, toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { BillJson } from '../Bill';
import { BillService } from '../BillService';
import { reloadBills } from '../expenseSlices';
import { decimal } from '../money';

const empty = {
  amount: null as string | null,
  isPaidInFull: false,
  paymentMethod: null as string | null,
  chequeNumber: '',
  datePaid: null as Dayjs | null,
  internalNotes: '',
};

/** Records what was paid for a bill. It shows as long as it is mounted. */
export function EnterPayment({ bill, onClose }: { bill: BillJson; onClose: () => void }) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const texts = strings.billPayments.paymentDetail;
  const proposal = useAnswer(() => BillService.fetchPaymentProposal(bill.id), { about: bill.id });
  const owed = proposal.answer?.amountOwing ?? 0;
  /** Paid in full is whatever is owed by now. */
  const amountOf = ({ isPaidInFull, amount }: typeof empty) =>
    isPaidInFull ? decimal(owed) : decimal(amount);
  const tooMuch = (values: typeof empty) => amountOf(values).gt(owed) && texts.cannotPayError;

  const form = useForm(empty, {
    amount: (_, values) => (amountOf(values).gt(0) ? tooMuch(values) : texts.amoutPaidRequired),
    paymentMethod: (method) => !method && texts.paymentMethodRequired,
    chequeNumber: (number, { paymentMethod }) =>
      paymentMethod === 'Check' && !number && texts.chequeNumberPlaceholder,
    datePaid: (date) => !date && texts.paymentDateRequired,
  });
  const { isPaidInFull, paymentMethod, chequeNumber, datePaid, internalNotes } = form.values;

  const pay = () =>
    form.isValid() &&
    submit(
      () =>
        BillService.enterPayment(bill.id, {
          datePaid: noonOf(datePaid!),
          isPaidInFull,
          paymentMethod,
          totalAmount: amountOf(form.values).toNumber(),
          internalNotes,
          chequeNumber: paymentMethod === 'Check' ? chequeNumber : '',
        }),
      {
        success: texts.paySuccess,
        onDone() {
          reloadBills(dispatch);
          onClose();
        },
        // A colleague may have paid meanwhile.
        onFailed() {
          reloadBills(dispatch);
          return proposal.reload();
        },
      },
    );

  return (
    <FormModal
      visible
      renderTitle={() => (
        <FormModal.Title>
          {strings.expensesBillDetails.details.payBill}
          {bill.billNumber}
        </FormModal.Title>
      )}
    >
      <FormModal.Content>
        {proposal.answer ? (
          <>
            <KeyValueRow title={texts.amountOwing} value={toCurrencyWithDollar(owed)} isBold />
            <KeyValueRow
              title={texts.totalBillAmount}
              value={toCurrencyWithDollar(proposal.answer.totalAmount)}
            />
            <KeyValueRow title={texts.alreadyPaid} value={toCurrencyWithDollar(proposal.answer.amountPaid)} />
            <KeyValueRow
              title={texts.upcomingPaid.trim()}
              value={toCurrencyWithDollar(proposal.answer.notAppliedPaymentAmount)}
            />
            <FormModal.Row
              key={String(isPaidInFull)}
              type={RowType.Money}
              title={texts.amountPaidTitle}
              placeholder={texts.amountPaidPlaceholder}
              disabled={isPaidInFull}
              {...form.field('amount')}
              value={isPaidInFull ? toCurrency(owed) : form.values.amount}
              error={form.errors.amount ?? (tooMuch(form.values) || null)}
            />
            <View style={{ flexDirection: 'row', alignItems: 'center' }}>
              <CustomCheckbox
                value={isPaidInFull}
                label={texts.payInFull}
                onPress={() => form.change({ isPaidInFull: !isPaidInFull, amount: null })}
              />
              <Text>{texts.payInFull}</Text>
            </View>
            <FormModal.Row
              type={RowType.Select}
              title={texts.paymentMethodTitle}
              placeholder={texts.paymentMethodPlaceholder}
              autoSelect={false}
              options={(proposal.answer.paymentMethodOptions ?? []).map((value) => ({
                value,
                name: getText(`enums.paymentMethod-${value}`) ?? value,
              }))}
              {...form.field('paymentMethod')}
            />
            {paymentMethod === 'Check' && (
              <FormModal.Row
                type={RowType.String}
                title={texts.chequeNumber}
                placeholder={texts.chequeNumberPlaceholder}
                {...form.field('chequeNumber')}
              />
            )}
            <FormModal.Row
              type={RowType.Date}
              title={texts.paymentDateTitle}
              placeholder={texts.paymentDatePlaceholder}
              minDate={bill.billingDate}
              {...form.field('datePaid')}
            />
            <FormModal.Row
              type={RowType.Note}
              title={strings.vendors.create.internalNotes}
              {...form.field('internalNotes')}
            />
          </>
        ) : (
          <NotLoaded {...proposal} />
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onClose}>{strings.select.cancel}</DialogButton>
        <DialogButton disabled={isBusy || !proposal.answer} onPress={pay}>
          {texts.payBtn}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
