import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { DepositPayment } from './ledgerForms';
import {
  amountOf,
  chargeChoices,
  depositMethods,
  depositPaymentBody,
  isPositive,
  tenantChoices,
} from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { Row } from './Row';
import { SpaceCard } from './SpaceCard';
import { useLeaseChoices } from './useLeaseChoices';

const empty: DepositPayment = {
  charge: null,
  amount: null,
  paymentMethod: null,
  datePaid: null,
  tenant: null,
  comments: '',
};

function PaymentForm({ leaseId, leaseRow }: LeaseFormProps) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const { lease, options, isLoading, error, retry } = useLeaseChoices(leaseId, (id) =>
    LedgerEntriesService.fetchCreditOptions(id, true),
  );
  const charges = options?.referenceDebitLedgerOptions ?? [];
  const texts = strings.receivePayment;
  const form = useForm<DepositPayment>(empty, {
    amount(amount, { charge }) {
      if (!isPositive(amount)) return texts.error;
      const limit = charges.find(({ id }) => id === charge)?.amount;
      const isTooMuch = limit !== undefined && amountOf(amount) > limit;
      return isTooMuch && String(strings.formatString(strings.errors['amount-less-than-or-equal'], limit));
    },
    paymentMethod: required,
    datePaid: required,
  });

  const field = <Name extends keyof DepositPayment>(name: Name) => ({
    ...form.field(name),
    onValueChange(value: DepositPayment[Name]) {
      retry();
      form.change({ [name]: value } as Partial<DepositPayment>);
    },
  });

  /** A charge brings its amount and its day; none takes them away again. */
  const pickCharge = (charge: number | string) => {
    const { amount, dueDate: datePaid = null } = charges.find(({ id }) => id === charge) ?? {};
    form.change({ charge, amount: amount?.toFixed(2) ?? null, datePaid });
  };

  const save = () =>
    form.isValid() &&
    submit(
      () => LedgerEntriesService.receiveDepositPayment(leaseId, depositPaymentBody(leaseId, form.values)),
      {
        success: texts.depositPaymentReceived,
        closes: true,
        onDone({ ledgerEntryId }) {
          dispatch(transactions.actions.setLastAddedDepositPayment(ledgerEntryId));
          LogIntercomEvent(constants.IntercomEvents.Payment_Receive);
        },
      },
    );

  return (
    <FormPage saveTitle={texts.row.confirm} onSave={isBusy ? undefined : save}>
      <GenericCard>
        {leaseRow || <SpaceCard spaces={lease?.spaces} />}
        <Row
          type={RowType.Select}
          title={texts.charge}
          placeholder={texts.row.selectADepositOptional}
          options={chargeChoices(charges)}
          autoSelect={false}
          loading={isLoading}
          value={form.values.charge}
          onValueChange={pickCharge}
          error={error}
        />
        <Row type={RowType.Money} placeholder={texts.row.paymentAmount} {...field('amount')} />
        <Row
          type={RowType.Select}
          title={texts.paymentMethod}
          placeholder={texts.row.paymentMethod}
          options={depositMethods()}
          {...field('paymentMethod')}
        />
        <Row
          type={RowType.Date}
          title={texts.datePaid}
          placeholder={texts.row.effectiveOn}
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
        <Row type={RowType.Note} placeholder={texts.row.leaveANoteOptional} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Records money received as a deposit, for an open charge or without one. */
export default function DepositPaymentForm({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={PaymentForm} />;
}
