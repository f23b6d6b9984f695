import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { NotLoaded } from '#/components/loading/NotLoaded';
import type { Dayjs } from '#/core/dates';
import { noonOf } from '#/core/dates';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { optionalEmail, optionalPhone, required } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { countryOptions } from '../countryOptions';
import { tenants } from '../leaseSlices';
import type { TenantJson } from '../Tenant';
import { Tenant } from '../Tenant';
import { TenantManageService } from '../TenantManageService';
import { tenantFieldName } from '../tenantCards';

const rules = (tenant: Partial<TenantJson>) => {
  /** What was there before, a number from abroad for example, holds nobody up. */
  const ifChanged = (field: keyof TenantJson, rule: typeof optionalPhone) => (value?: string | null) =>
    value !== tenant[field] && rule(value);
  return {
    firstName: required,
    lastName: required,
    email: ifChanged('email', optionalEmail),
    mobileNumber: ifChanged('mobileNumber', optionalPhone),
    homeNumber: ifChanged('homeNumber', optionalPhone),
    workPhoneNumber: ifChanged('workPhoneNumber', optionalPhone),
  };
};

/** Edits who a tenant is. */
export default function EditInformation({ route }: { route: { params: { id: number } } }) {
  const dispatch = useDispatch();
  const service = new DataService(Tenant);
  const record = useRecord<TenantJson>(service, route.params.id);
  const { submit, isBusy } = useSubmit();
  const tenant = record.data;
  const form = useForm<Partial<TenantJson>>(tenant ?? {}, rules(tenant ?? {}));
  if (!tenant) return <NotLoaded {...record} />;

  const save = () =>
    submit(() => TenantManageService.updateTenantInformation(tenant, form.changes), {
      success: strings.common.updateSuccessful,
      closes: true,
      onDone() {
        // Some fields go by two names, which only the server keeps in step.
        service.syncDetails(tenant.id).catch(() => {});
        dispatch(tenants.actions.reload());
      },
    });

  const text = (field: keyof TenantJson, title: string) => ({
    type: RowType.String,
    title,
    placeholder: title,
    ...form.field(field),
  });
  const phone = (field: 'mobileNumber' | 'homeNumber' | 'workPhoneNumber', title: string) => ({
    title,
    withoutTitle: false,
    placeholder: strings.leads.create.phoneNumber,
    value: form.values[field],
    onChangeFormattedText: (number: string) => form.change({ [field]: number }),
    errorMessage: form.errors[field],
  });
  const extension = tenantFieldName(tenant, 'workExtension');
  const { firstName, lastName, email, country, dateOfBirth, gender, primaryAddress, SecondaryAddress } =
    strings.common;
  return (
    <FormPage onSave={isBusy ? undefined : () => form.isValid() && save()}>
      <GenericCard title={strings.tenants.edit.tenantInformation}>
        <FormModalRow isRequired {...text('firstName', firstName)} />
        <FormModalRow isRequired {...text('lastName', lastName)} />
        <FormModalRow {...text('email', email)} type={RowType.Email} />
        <FormModalRow
          type={RowType.Select}
          title={country}
          options={countryOptions()}
          {...form.field('countryCode')}
          value={form.values.countryCode ?? 'CA'}
        />
        <FormModalRow
          type={RowType.Date}
          title={dateOfBirth}
          placeholder={dateOfBirth}
          value={form.values.dateOfBirth}
          onValueChange={(date: Dayjs) => form.change({ dateOfBirth: noonOf(date) })}
        />
        <FormModalRow
          type={RowType.Select}
          title={strings.leadsContact.create.language}
          options={UserModel.USER_LANGUAGE_OPTIONS()}
          {...form.field('language')}
          value={form.values.language ?? 'en'}
        />
        <FormModalRow
          type={RowType.Select}
          title={gender}
          options={UserModel.USER_GENDER_OPTIONS()}
          {...form.field('sex')}
          value={form.values.sex ?? 'NotSpecified'}
        />
        <FormModalRow {...text(tenantFieldName(tenant, 'idNumber'), strings.tenants.edit.tenantID)} />
        <PhoneNumber {...phone('mobileNumber', strings.activeAccount.requestNewAccount.phone)} />
        <PhoneNumber {...phone('homeNumber', strings.tenantDetail.history.homeNumber)} />
        <PhoneNumber
          {...phone('workPhoneNumber', strings.tenantDetail.generalInfo.workPhone)}
          extValue={form.values[extension]}
          onChangeExtValue={(text) => form.change({ [extension]: text })}
        />
        <FormModalRow disabled {...text('primaryAddress', primaryAddress)} />
        <FormModalRow {...text('alternativeAddress', SecondaryAddress)} />
      </GenericCard>
    </FormPage>
  );
}
