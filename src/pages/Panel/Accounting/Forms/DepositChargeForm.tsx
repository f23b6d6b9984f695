import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { Switch } from '#/components/theme/Switch';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { atLeast, required } from '#/frame/rules';
import { LogIntercomEvent } from '#/frame/supportChat';
import type { Rules } from '#/frame/useForm';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { LedgerEntriesService } from '../LedgerEntriesService';
import { transactions } from '../transactionSlice';
import type { DepositCharge } from './ledgerForms';
import { depositChargeBody, depositMethods, isPositive, tenantChoices } from './ledgerForms';
import type { LeaseFormProps } from './OfLease';
import { OfLease } from './OfLease';
import { Row } from './Row';
import { SpaceCard } from './SpaceCard';
import { useLeaseChoices } from './useLeaseChoices';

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
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const { lease, options, isLoading, error, retry } = useLeaseChoices(
    leaseId,
    LedgerEntriesService.fetchChargeCategories,
  );
  const form = useForm(empty, rules);
  const { isPaid } = form.values;
  const texts = strings.receivePayment;

  const field = <Name extends keyof DepositCharge>(name: Name) => ({
    ...form.field(name),
    onValueChange(value: DepositCharge[Name]) {
      retry();
      form.change({ [name]: value } as Partial<DepositCharge>);
    },
  });

  const save = () =>
    form.isValid() &&
    submit(() => LedgerEntriesService.createDepositCharge(leaseId, depositChargeBody(leaseId, form.values)), {
      success: texts.depositChargeCreated,
      closes: true,
      onDone({ ledgerEntryId }) {
        dispatch(transactions.actions.setLastAddedDepositCharge(ledgerEntryId));
        LogIntercomEvent(constants.IntercomEvents.Payment_Receive);
      },
    });

  return (
    <FormPage saveTitle={texts.row.confirm} onSave={isBusy ? undefined : save}>
      <GenericCard>
        {leaseRow || <SpaceCard spaces={lease?.spaces} />}
        <Row type={RowType.Money} placeholder={texts.row.amount} {...field('amount')} />
        <Row
          type={RowType.Date}
          title={texts.dueDate}
          placeholder={texts.row.dueDate}
          {...field('dueDate')}
        />
        <Row
          type={RowType.Select}
          title={texts.charge}
          placeholder={texts.row.chargeCategory}
          options={(options ?? []).map(({ id, categoryName }) => ({ name: categoryName, value: id }))}
          autoSelect={false}
          loading={isLoading}
          {...field('category')}
          error={form.errors.category ?? error}
        />
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 15 }}>
          <Switch
            value={isPaid}
            onValueChange={(value) => form.change({ isPaid: value })}
            label={strings.securityDeposit.markAdPaid}
          />
          <Text style={{ flex: 1 }}>{strings.securityDeposit.markAdPaid}</Text>
        </View>
        {isPaid && (
          <>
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
              placeholder={texts.row.paidDate}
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
          </>
        )}
        <Row type={RowType.Note} placeholder={texts.messageToTenant} {...field('message')} />
        <Row type={RowType.Note} placeholder={texts.row.leaveANote} {...field('comments')} />
      </GenericCard>
    </FormPage>
  );
}

/** Says what tenants owe as a deposit, or that they have paid it already. */
export default function DepositChargeForm({ route }: { route: { params?: { leaseId?: number } } }) {
  return <OfLease leaseId={route.params?.leaseId} Form={ChargeForm} />;
}
