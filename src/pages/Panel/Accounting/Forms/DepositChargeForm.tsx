import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { strings } from '#/core/texts/strings';
import { atLeast, required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { DepositCharge } from './ledgerForms';
import { depositChargeBody, depositMethods, isPositive } from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { PaidFields } from './PaidFields';
import { SpaceCard } from './SpaceCard';
import { useLedgerForm } from './useLedgerForm';

const empty: DepositCharge = {
  amount: null,
  dueDate: null,
  category: null,
  isPaid: false,
  paymentMethod: null,
  datePaid: null,
  tenant: null,
  message: '',
  comments: '',
};

const rules: Rules<DepositCharge> = {
  amount: (amount) => !isPositive(amount) && strings.receivePayment.error,
  dueDate: required,
  category: required,
  message: atLeast(10),
  comments: atLeast(10),
  paymentMethod: (method, { isPaid }) => isPaid && required(method),
  datePaid: (date, { isPaid }) => isPaid && required(date),
};

function ChargeForm({ leaseId, leaseRow }: LeaseFormProps) {
  const texts = strings.receivePayment;
  const { form, field, lease, choices, isLoading, error, page } = useLedgerForm({
    leaseId,
    empty,
    rules,
    fetchChoices: LedgerEntriesService.fetchChargeCategories,
    send: (values) => LedgerEntriesService.createDepositCharge(leaseId, depositChargeBody(leaseId, values)),
    success: texts.depositChargeCreated,
    onAdded: transactions.actions.setLastAddedDepositCharge,
  });
  return (
    <FormPage {...page}>
      <GenericCard>
        {leaseRow || <SpaceCard spaces={lease?.spaces} />}
        <UntitledRow type={RowType.Money} placeholder={texts.row.amount} {...field('amount')} />
        <UntitledRow
          type={RowType.Date}
          title={texts.dueDate}
          placeholder={texts.row.dueDate}
          {...field('dueDate')}
        />
        <UntitledRow
          type={RowType.Select}
          title={texts.charge}
          placeholder={texts.row.chargeCategory}
          options={(choices ?? []).map(({ id, categoryName }) => ({ name: categoryName, value: id }))}
          autoSelect={false}
          loading={isLoading}
          {...field('category')}
          error={form.errors.category ?? error}
        />
        <SwitchRow label={strings.securityDeposit.markAdPaid} {...form.field('isPaid')} />
        {form.values.isPaid && (
          <PaidFields
            field={field}
            lease={lease}
            methods={depositMethods()}
            day={{ placeholder: texts.row.paidDate }}
          />
        )}
        <UntitledRow type={RowType.Note} placeholder={texts.messageToTenant} {...field('message')} />
        <UntitledRow type={RowType.Note} placeholder={texts.row.leaveANote} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Says what tenants owe as a deposit, or that they have paid it already. */
export default function DepositChargeForm({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={ChargeForm} />;
}
