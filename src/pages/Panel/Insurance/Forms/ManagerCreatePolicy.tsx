import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { required } from '#/frame/rules';
import { useAnswer } from '#/frame/useAnswer';
import type { Rules } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { saveNote } from '#/pages/Panel/Documents/noteService';
import { EmployeeInsurancePolicyModel } from '../InsurancePolicy';
import { InsuranceService } from '../InsuranceService';
import { policies } from '../policySlice';
import { carrierOptions } from './carrierOptions';
import { LiabilityField, PolicyDates, PolicyInsurer } from './ProofFields';
import { ProofFiles } from './ProofFiles';
import type { Proof } from './proof';
import { emptyProof, minimumOf, newDocuments, proofBody, proofRules, verificationStatuses } from './proof';
import { useProofForm } from './useProofForm';
import { VerificationField } from './VerificationField';

interface NewPolicy extends Proof {
  manualVerificationStatus: string;
  unitId: number | null;
  tenantId: number | null;
  note: string;
}

const empty: NewPolicy = {
  ...emptyProof,
  manualVerificationStatus: 'PendingReview',
  unitId: null,
  tenantId: null,
  note: '',
};

/** Not within the page, which draws thousands of tenants: the React Compiler leaves out what holds `try … finally`. */
async function openNew(id: number, note: string) {
  let isNoted = !note;
  try {
    const { data } = await new DataService(EmployeeInsurancePolicyModel).syncDetails(id);
    if (note) await saveNote('POLICY', id, note, data);
    isNoted = true;
  } finally {
    NavigationManager.panel.push('InsurancePolicyDetail', { id });
    if (!isNoted)
      NavigationManager.panel.push('EditNote', { sourceType: 'POLICY', sourceId: id, unsaved: note });
  }
}

/** Records the policy of a tenant. */
export default function ManagerCreatePolicy() {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const [minimum, setMinimum] = useState(minimumOf());
  const { form, uploads } = useProofForm(empty, {
    ...(proofRules(minimum) as Rules<NewPolicy>),
    unitId: required,
    tenantId: required,
  });
  const { unitId, tenantId, note, manualVerificationStatus } = form.values;
  const carriers = useAnswer(InsuranceService.getInsuranceCarriers);
  // Each choice narrows the other one; who takes it back has them all again.
  const tenants = useAnswer(() => InsuranceService.geCreateOptionsTenant(unitId), { about: unitId ?? '' });
  const units = useAnswer(() => InsuranceService.geCreateOptionsUnit(tenantId), { about: tenantId ?? '' });
  const tenantList = tenants.answer && (tenants.answer.list ?? []);
  const unitList = units.answer && (units.answer.list ?? []);
  const [wasChosen, setWasChosen] = useState({ unitId: false, tenantId: false });

  useEffect(() => {
    // What is no longer offered would be sent unseen.
    if (tenantId && tenantList?.every(({ id }) => id !== tenantId)) form.change({ tenantId: null });
  }, [tenants.answer]);
  useEffect(() => {
    const unit = unitList?.find(({ id }) => id === unitId);
    if (unitId && unitList && !unit) form.change({ unitId: null });
    if (unitList) setMinimum(minimumOf(unit));
  }, [units.answer, unitId]);

  const missing = [carriers, tenants, units].find(({ answer, error }) => !answer && error);
  if (missing || !carriers.answer) return <NotLoaded {...(missing ?? carriers)} />;

  const save = () =>
    form.isValid() &&
    submit(
      async () =>
        InsuranceService.manualCreatePolicy({
          ...proofBody(form.values),
          unitId,
          tenantId,
          manualVerificationStatus,
          tempDocuments: newDocuments(await uploads.ids()),
        }),
      {
        closes: true,
        onDone({ id }) {
          dispatch(policies.actions.reload());
          return openNew(id, note);
        },
      },
    );

  /** A choice that is gone again is asked for at once. */
  const choice = (name: 'unitId' | 'tenantId') => ({
    value: form.values[name],
    error: form.errors[name] || (wasChosen[name] && required(form.values[name])) || null,
    onValueChange(id: number | '') {
      setWasChosen({ ...wasChosen, [name]: true });
      form.change({ [name]: id || null });
    },
  });

  const texts = strings.insurancePolicy.manuallyCreate;
  const isReady = !isBusy && !tenants.isLoading && !units.isLoading;
  return (
    <FormPage onSave={isReady ? save : undefined}>
      <GenericCard title={texts.policyDetails}>
        <PolicyDates form={form} startTitle={texts.policyStartDate} endTitle={texts.policyEndDate} />
        <PolicyInsurer
          form={form}
          title={texts.insuranceCompany}
          carriers={carrierOptions(carriers.answer)}
        />
        <VerificationField
          statuses={verificationStatuses.slice(0, 2)}
          {...form.field('manualVerificationStatus')}
        />
        <BottomModalSelect
          isRequired
          allowUnSelect
          isAutoClose
          title={texts.unitName}
          placeholder={texts.unitName}
          loading={units.isLoading}
          options={(unitList ?? []).map(({ id, name, buildingName }) => ({
            value: id,
            name,
            suffix: buildingName ? ` - ${buildingName}` : '',
          }))}
          {...choice('unitId')}
        />
        <BottomModalSelect
          isRequired
          allowUnSelect
          isAutoClose
          title={texts.tenantName}
          placeholder={texts.tenantName}
          loading={tenants.isLoading}
          options={(tenantList ?? []).map(({ id, name }) => ({ value: id, name }))}
          {...choice('tenantId')}
        />
        <LiabilityField form={form} minimum={minimum} />
      </GenericCard>
      <ProofFiles uploads={uploads} error={form.errors.files} />
      <RichTextCard
        title={strings.common.internalNotes}
        message={note}
        updateMessage={(html) => form.change({ note: html })}
      />
    </FormPage>
  );
}
