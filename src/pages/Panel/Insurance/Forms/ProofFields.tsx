import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import type { Dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { OTHER_CARRIER } from '../InsuranceCarriersOptions';
import type { Proof } from './proof';
import { withMinimum } from './proof';

type Props = { form: Pick<Form<Proof>, 'values' | 'errors' | 'change'> };

/** For a row of the kit, as `form.field` gives it. */
const fieldOf =
  ({ values, errors, change }: Props['form']) =>
  <Name extends keyof Proof>(name: Name) => ({
    value: values[name],
    error: errors[name],
    onValueChange: (value: Proof[Name]) => change({ [name]: value }),
  });

/** From when to when the policy covers. */
export function PolicyDates({
  form,
  startTitle,
  endTitle,
}: Props & { startTitle: string; endTitle: string }) {
  const day = (name: 'startDate' | 'endDate', title: string) => ({
    type: RowType.Date,
    title,
    placeholder: title,
    ...fieldOf(form)(name),
    onValueChange: (date: Dayjs) => form.change({ [name]: date.format('YYYY-MM-DD') }),
  });
  return (
    <>
      <FormModalRow isRequired {...day('startDate', startTitle)} />
      <FormModalRow
        canClear
        onClear={() => form.change({ endDate: null })}
        minDate={form.values.startDate}
        {...day('endDate', endTitle)}
      />
    </>
  );
}

/** The number of the policy and who insures. */
export function PolicyInsurer({
  form,
  title,
  carriers,
}: Props & { title: string; carriers: SelectOption<string>[] }) {
  const { policyId, other } = strings.insurancePolicy.manuallyCreate;
  const field = fieldOf(form);
  return (
    <>
      <FormModalRow
        isRequired
        type={RowType.String}
        title={policyId}
        placeholder={policyId}
        {...field('policyNumber')}
      />
      <BottomModalSelect
        isRequired
        isAutoClose
        title={title}
        placeholder={title}
        options={carriers}
        {...field('carrierCode')}
      />
      {form.values.carrierCode === OTHER_CARRIER && (
        <FormModalRow
          isRequired
          type={RowType.String}
          title={other}
          placeholder={other}
          {...field('otherCarrierCode')}
        />
      )}
    </>
  );
}

/** How much the policy pays for damage to others. */
export function LiabilityField({ form, minimum }: Props & { minimum: number }) {
  const { liabilityAmount, mini500K } = strings.insurancePolicy.manuallyCreate;
  return (
    <FormModalRow
      isRequired
      type={RowType.MoneyInteger}
      title={liabilityAmount}
      placeholder={withMinimum(mini500K, minimum)}
      {...fieldOf(form)('coverageLiability')}
    />
  );
}
