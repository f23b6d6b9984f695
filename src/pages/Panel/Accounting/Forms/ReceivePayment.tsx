import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import { useNow } from '#/frame/useNow';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { Payment } from './ledgerForms';
import { chargeChoices, isPositive, methodsFrom, paymentBody, paymentDayWarning } from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { PaidFields } from './PaidFields';
import { useLedgerForm } from './useLedgerForm';

const empty: Payment = {
  category: 'rentPayment',
  charge: null,
  amount: null,
  paymentMethod: null,
  datePaid: null,
  tenant: null,
  comments: '',
};

const rules: Rules<Payment> = {
  amount: (amount) => !isPositive(amount) && strings.receivePayment.error,
  paymentMethod: required,
  datePaid: required,
  comments: ({ length }) =>
    length > 0 && (length < 10 || length > 200) && strings.receivePayment.commentsLimit,
};

function PaymentForm({ leaseId, leaseRow }: LeaseFormProps) {
  const texts = strings.receivePayment;
  const { form, field, lease, choices, isLoading, error, page } = useLedgerForm({
    leaseId,
    empty,
    rules,
    fetchChoices: (id) => LedgerEntriesService.fetchCreditOptions(id, false),
    send: (values) => LedgerEntriesService.addPayment(leaseId, paymentBody(leaseId, values)),
    success: texts.success,
    onAdded: transactions.actions.setLastAdded,
  });
  const { category, datePaid } = form.values;
  const dayWarning = useNow(() => paymentDayWarning(datePaid, lease));
  const isTracked = !!lease?.isTrackBalance;
  return (
    <FormPage {...page}>
      <GenericCard>
        {leaseRow}
        <UntitledRow
          type={RowType.Select}
          title={texts.category}
          placeholder={texts.row.category}
          options={[
            { name: texts.rentPayment, value: 'rentPayment' },
            ...(isTracked ? [{ name: texts.specificCharge, value: 'specificCharge' }] : []),
          ]}
          disabled={!isTracked}
          {...field('category', { charge: null, amount: null, datePaid: null })}
        />
        {isTracked && (
          <UntitledRow
            type={RowType.Select}
            title={texts.charge}
            placeholder={texts.row.charge}
            options={chargeChoices(category === 'rentPayment' ? choices?.referenceDebitLedgerOptions : [])}
            autoSelect={false}
            loading={isLoading}
            {...field('charge', { amount: null, datePaid: null })}
          />
        )}
        <UntitledRow type={RowType.Money} placeholder={texts.row.amount} {...field('amount')} />
        <PaidFields
          field={field}
          lease={lease}
          methods={methodsFrom(choices?.paymentMethodOptions)}
          method={{ loading: isLoading, error: form.errors.paymentMethod ?? error }}
          day={{ warning: dayWarning }}
        />
        <UntitledRow type={RowType.Note} placeholder={texts.comments} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Records a payment that did not come through the app. */
export default function ReceivePayment({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={PaymentForm} />;
}
