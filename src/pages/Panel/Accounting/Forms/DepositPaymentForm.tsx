import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import type { CreditOptions } from '../LedgerEntriesService';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { DepositPayment } from './ledgerForms';
import { amountOf, chargeChoices, depositMethods, depositPaymentBody, isPositive } from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { PaidFields } from './PaidFields';
import { SpaceCard } from './SpaceCard';
import { useLedgerForm } from './useLedgerForm';

const empty: DepositPayment = {
  charge: null,
  amount: null,
  paymentMethod: null,
  datePaid: null,
  tenant: null,
  comments: '',
};

const findCharge = (choices: CreditOptions | undefined, charge: DepositPayment['charge']) =>
  choices?.referenceDebitLedgerOptions?.find(({ id }) => id === charge);

const rules = (choices?: CreditOptions): Rules<DepositPayment> => ({
  amount(amount, { charge }) {
    if (!isPositive(amount)) return strings.receivePayment.error;
    const limit = findCharge(choices, charge)?.amount;
    const isTooMuch = limit !== undefined && amountOf(amount) > limit;
    return isTooMuch && String(strings.formatString(strings.errors['amount-less-than-or-equal'], limit));
  },
  paymentMethod: required,
  datePaid: required,
});

function PaymentForm({ leaseId, leaseRow }: LeaseFormProps) {
  const texts = strings.receivePayment;
  const { form, field, lease, choices, isLoading, error, page } = useLedgerForm({
    leaseId,
    empty,
    rules,
    fetchChoices: (id) => LedgerEntriesService.fetchCreditOptions(id, true),
    send: (values) =>
      LedgerEntriesService.receiveDepositPayment(leaseId, depositPaymentBody(leaseId, values)),
    success: texts.depositPaymentReceived,
    onAdded: transactions.actions.setLastAddedDepositPayment,
  });

  /** A charge brings its amount and its day; none takes them away again. */
  const pickCharge = (charge: number | string) => {
    const { amount, dueDate: datePaid = null } = findCharge(choices, charge) ?? {};
    form.change({ charge, amount: amount?.toFixed(2) ?? null, datePaid });
  };

  return (
    <FormPage {...page}>
      <GenericCard>
        {leaseRow || <SpaceCard spaces={lease?.spaces} />}
        <UntitledRow
          type={RowType.Select}
          title={texts.charge}
          placeholder={texts.row.selectADepositOptional}
          options={chargeChoices(choices?.referenceDebitLedgerOptions)}
          autoSelect={false}
          loading={isLoading}
          value={form.values.charge}
          onValueChange={pickCharge}
          error={error}
        />
        <UntitledRow type={RowType.Money} placeholder={texts.row.paymentAmount} {...field('amount')} />
        <PaidFields field={field} lease={lease} methods={depositMethods()} />
        <UntitledRow type={RowType.Note} placeholder={texts.row.leaveANoteOptional} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Records money received as a deposit, for an open charge or without one. */
export default function DepositPaymentForm({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={PaymentForm} />;
}
