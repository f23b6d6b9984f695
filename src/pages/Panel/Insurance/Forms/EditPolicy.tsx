import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { AlertLabel } from '#/components/labels/AlertLabel';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { InsuranceCarriersOptions } from '../InsuranceCarriersOptions';
import type { PolicyJson, PolicyPermissions } from '../InsurancePolicy';
import { EmployeeInsurancePolicyModel } from '../InsurancePolicy';
import { InsuranceService } from '../InsuranceService';
import { policies } from '../policySlice';
import { LiabilityField, PolicyDates, PolicyInsurer } from './ProofFields';
import { ProofFiles } from './ProofFiles';
import { editedBody, editedRules, minimumOf, savedPolicy, toEdited, verificationStatuses } from './proof';
import { useProofForm } from './useProofForm';
import { VerificationField } from './VerificationField';

const service = new DataService(EmployeeInsurancePolicyModel);

/** Changes or cancels a policy that was entered by hand. */
export default function EditPolicy({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const record = useRecord<PolicyJson, PolicyPermissions>(service, id);
  const { data: policy, permissions } = record;
  const units = useAnswer(() => InsuranceService.geCreateOptionsUnit());
  const minimum = minimumOf(units.answer?.list?.find((unit) => unit.id === policy?.unitId));
  const { form, uploads } = useProofForm(toEdited(policy ?? { id }), editedRules(minimum), (file) =>
    InsuranceService.uploadDocument(id, file),
  );
  const [deletedIds, setDeletedIds] = useState<number[]>([]);
  const [isCancelling, setIsCancelling] = useState(false);
  if (!policy) return <NotLoaded {...record} />;
  // Without them the usual minimum holds.
  if (units.isLoading) return <NotLoaded {...units} />;

  const follow = {
    closes: true,
    onDone() {
      dispatch(policies.actions.reload());
      // The open page of the policy shows it too.
      service.syncDetails(id).catch(() => {});
    },
  };
  async function send() {
    const next = editedBody(id, form.values, await uploads.ids(), deletedIds);
    await InsuranceService.updatePolicyDetail(id, savedPolicy(policy!), next);
    await Promise.allSettled(deletedIds.map((document) => InsuranceService.deleteDocument(id, document)));
  }
  const save = () =>
    form.isValid()
      ? submit(send, { ...follow, success: strings.common.updateSuccessful })
      : loader.setStatus(STATUS.ERROR, 100, strings.errors.someFieldsRequired);
  const cancel = () => {
    setIsCancelling(false);
    submit(() => InsuranceService.cancelPolicy(id), follow);
  };

  const texts = strings.insurancePolicy.manuallyCreate;
  return (
    <FormPage
      onSave={isBusy ? undefined : save}
      otherBar={
        permissions?.canCancelInsurancePolicy && (
          <BottomSaveButton
            saveTitle={texts.cancelPolicy}
            color={Colors.red}
            onSave={isBusy ? undefined : () => setIsCancelling(true)}
          />
        )
      }
    >
      <GenericCard title={texts.policyDetails}>
        <PolicyDates form={form} startTitle={texts.startDate} endTitle={texts.endDate} />
        <PolicyInsurer form={form} title={texts.company} carriers={InsuranceCarriersOptions} />
        <VerificationField statuses={verificationStatuses} {...form.field('manualVerificationStatus')} />
        {form.values.manualVerificationStatus === 'Declined' && (
          <>
            <FormModalRow
              isRequired
              type={RowType.Note}
              title={texts.rejectReason}
              {...form.field('declineReason')}
            />
            <AlertLabel text={texts.rejectNote} />
          </>
        )}
        {/* Whom and what it covers stays. */}
        {(
          [
            [texts.unitName, policy.unitName],
            [texts.tenantName, policy.tenantName],
          ] as const
        ).map(([title, value]) => (
          <FormModalRow
            key={title}
            disabled
            type={RowType.String}
            title={title}
            value={value ?? ''}
            onValueChange={() => {}}
          />
        ))}
        <LiabilityField form={form} minimum={minimum} />
      </GenericCard>
      <ProofFiles
        uploads={uploads}
        error={form.errors.files}
        onRemoved={({ remote }) => setDeletedIds([...deletedIds, remote!.id])}
      />
      <ConfirmModal
        visible={isCancelling}
        title={texts.cancelPolicy}
        message={texts.cancelPolicyConfirm}
        cancelText={strings.modal.back}
        confirmText={strings.common.confirm}
        confirmBtnColor={Colors.red}
        onCancel={() => setIsCancelling(false)}
        onConfirm={cancel}
      />
    </FormPage>
  );
}
