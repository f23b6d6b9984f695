import { sortBy } from 'es-toolkit';
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { plain } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { required } from '#/frame/rules';
import { useAnswer } from '#/frame/useAnswer';
import type { Rules } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { ProofOptions } from '../InsuranceService';
import { InsuranceService } from '../InsuranceService';
import { policies } from '../policySlice';
import { carrierOptions } from './carrierOptions';
import { LiabilityField, PolicyDates, PolicyInsurer } from './ProofFields';
import { ProofFiles } from './ProofFiles';
import type { Proof } from './proof';
import { emptyProof, minimumOf, newDocuments, proofBody, proofRules } from './proof';
import { useProofForm } from './useProofForm';

type Params = { unitId: number };
type TenantProof = Proof & { fullName: string };

/** "12 rue X,Montréal,QC,H2J 2K7,Canada" as on an envelope. */
function addressLines(address?: string | null) {
  const [street, city, province, zipCode, country] = (address ?? '').split(',').map((part) => part.trim());
  return [street, [city, province].filter(Boolean).join(', '), zipCode, country].filter(Boolean);
}

function ProofForm({
  unitId,
  options,
  carriers,
}: Params & { options: ProofOptions; carriers: SelectOption<string>[] }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const minimum = minimumOf(options);
  const { form, uploads } = useProofForm<TenantProof>(
    { ...emptyProof, fullName: options.fullName ?? '' },
    { ...(proofRules(minimum) as Rules<TenantProof>), fullName: required },
  );
  const [isAgreed, setIsAgreed] = useState(false);
  const texts = strings.insurancePolicy.manuallyCreate;
  const address = addressLines(options.spaceAddress);

  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsInvalid);
    if (!isAgreed) return loader.setStatus(STATUS.ERROR, 100, texts.acceptAgreement);
    submit(
      async () =>
        InsuranceService.tenantManuallyCreatePolicy({
          ...proofBody(form.values),
          unitId,
          fullName: form.values.fullName,
          tempDocuments: newDocuments(await uploads.ids()),
        }),
      {
        closes: true,
        onDone({ id }) {
          dispatch(policies.actions.reload());
          NavigationManager.panel.push('TenantInsuranceDetail', { id, name: address[0] });
        },
      },
    );
  }

  return (
    <FormPage saveTitle={texts.send} onSave={isBusy ? undefined : save}>
      <GenericCard title={texts.unitDetails}>
        {address.map((line) => (
          <Text key={line} style={{ color: Colors.label }}>
            {line}
          </Text>
        ))}
      </GenericCard>
      <GenericCard title={texts.policyDetails}>
        <FormModalRow
          isRequired
          type={RowType.String}
          title={texts.fullNameHolder}
          placeholder={texts.fullName}
          {...form.field('fullName')}
        />
        <PolicyInsurer form={form} title={texts.insuranceCompany} carriers={carriers} />
        <PolicyDates form={form} startTitle={texts.policyStartDate} endTitle={texts.policyEndDate} />
        <LiabilityField form={form} minimum={minimum} />
      </GenericCard>
      <ProofFiles uploads={uploads} error={form.errors.files} />
      <GenericCard>
        <TouchableOpacity
          onPress={() => setIsAgreed(!isAgreed)}
          style={{ flexDirection: 'row', alignItems: 'center' }}
        >
          <CustomCheckbox
            value={isAgreed}
            label={texts.declarationText}
            onPress={() => setIsAgreed(!isAgreed)}
          />
          <Text style={{ flex: 1 }}>{texts.declarationText}</Text>
        </TouchableOpacity>
      </GenericCard>
    </FormPage>
  );
}

/** A tenant proves that one of his apartments is insured. */
export default function TenantCreatePolicy({ route: { params } }: { route: { params: Params } }) {
  const { answer, ...choices } = useAnswer(() =>
    Promise.all([
      InsuranceService.getManualPolicyCreateOptions(params.unitId),
      InsuranceService.getInsuranceCarriers(),
    ]),
  );
  if (!answer) return <NotLoaded {...choices} />;
  const [{ data }, carriers] = answer;
  const byName = sortBy(carrierOptions(carriers), [({ name }) => plain(name)]);
  return <ProofForm {...params} options={data ?? {}} carriers={byName} />;
}
