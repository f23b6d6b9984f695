import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import { LogIntercomEvent } from '#/frame/supportChat';
import type { Rules } from '#/frame/useForm';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { Payment } from './ledgerForms';
import {
  chargeChoices,
  isPositive,
  methodsFrom,
  paymentBody,
  paymentDayWarning,
  tenantChoices,
} from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { Row } from './Row';
import { useLeaseChoices } from './useLeaseChoices';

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
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const { lease, options, isLoading, error, retry } = useLeaseChoices(leaseId, (id) =>
    LedgerEntriesService.fetchCreditOptions(id, false),
  );
  const form = useForm(empty, rules);
  const { category, datePaid } = form.values;
  const texts = strings.receivePayment;
  const isTracked = !!lease?.isTrackBalance;

  const field = <Name extends keyof Payment>(name: Name, alsoClears: Partial<Payment> = {}) => ({
    ...form.field(name),
    onValueChange(value: Payment[Name]) {
      retry();
      form.change({ ...alsoClears, [name]: value } as Partial<Payment>);
    },
  });

  const save = () =>
    form.isValid() &&
    submit(() => LedgerEntriesService.addPayment(leaseId, paymentBody(leaseId, form.values)), {
      success: texts.success,
      closes: true,
      onDone({ ledgerEntryId }) {
        dispatch(transactions.actions.setLastAdded(ledgerEntryId));
        LogIntercomEvent(constants.IntercomEvents.Payment_Receive);
      },
    });

  return (
    <FormPage saveTitle={texts.row.confirm} onSave={isBusy ? undefined : save}>
      <GenericCard>
        {leaseRow}
        <Row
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
          <Row
            type={RowType.Select}
            title={texts.charge}
            placeholder={texts.row.charge}
            options={chargeChoices(category === 'rentPayment' ? options?.referenceDebitLedgerOptions : [])}
            autoSelect={false}
            loading={isLoading}
            {...field('charge', { amount: null, datePaid: null })}
          />
        )}
        <Row type={RowType.Money} placeholder={texts.row.amount} {...field('amount')} />
        <Row
          type={RowType.Select}
          title={texts.paymentMethod}
          placeholder={texts.row.paymentMethod}
          options={methodsFrom(options?.paymentMethodOptions)}
          loading={isLoading}
          {...field('paymentMethod')}
          error={form.errors.paymentMethod ?? error}
        />
        <Row
          type={RowType.Date}
          title={texts.datePaid}
          placeholder={texts.row.effectiveOn}
          warning={paymentDayWarning(datePaid, lease)}
          {...field('datePaid')}
        />
        <Row
          type={RowType.Select}
          title={texts.tenant}
          placeholder={texts.row.tenant}
          options={tenantChoices(lease)}
          autoSelect={false}
          {...field('tenant')}
        />
        <Row type={RowType.Note} placeholder={texts.row.comment} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Records a payment that did not come through the app. */
export default function ReceivePayment({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={PaymentForm} />;
}
