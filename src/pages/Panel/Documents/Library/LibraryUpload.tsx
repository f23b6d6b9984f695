import { View } from 'react-native';
import { UploadDialog } from '#/components/documents/UploadDialog';
import { Field } from '#/components/forms/Field';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { DotItem } from '#/components/labels/DotItem';
import { CustomPicker } from '#/components/pickOne/CustomPicker';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { SingleSelectPicker } from '#/components/pickOne/SingleSelectPicker';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText, strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { LeaseService } from '#/pages/Panel/Lease/LeaseService';
import { tenantSections } from '#/pages/Panel/Lease/tenantSections';
import { fetchCategories, fetchOwners, fetchTenants, isChosenFromList } from '../libraryOwners';

interface Owner {
  type: string;
  id: number | null;
  tenantIds: number[];
  buildingId: number | null;
  leaseName: string;
}

const nobody: Omit<Owner, 'type'> = { id: null, tenantIds: [], buildingId: null, leaseName: '' };

const nameOf = (type: string) => getText(`managerDocuments.documentUploadType.${type}`) ?? type;

/** Adds a document to any record: first what it is about, then the record itself. */
export function LibraryUpload({ onSaved, onDismiss }: { onSaved: () => void; onDismiss: () => void }) {
  const texts = strings.documents;
  const isMissing = (value: unknown) => !value && texts.fieldRequired;
  const form = useForm<Owner>(
    { type: '', ...nobody },
    {
      type: isMissing,
      id: (id, { type }) => type !== 'TenantDocument' && isMissing(id),
      tenantIds: ({ length }, { type }) => type === 'TenantDocument' && isMissing(length),
      buildingId: (id, { type }) => type === 'UnitDocument' && isMissing(id),
    },
  );
  const { type, id, tenantIds, buildingId, leaseName } = form.values;
  const { errors } = form;
  const choose = (chosen: number | null) => form.change({ id: chosen });

  const categories = useAnswer(fetchCategories);
  const isUnit = type === 'UnitDocument';
  const listed = isUnit ? 'BuildingDocument' : type;
  const records = useAnswer(() => fetchOwners(listed), { about: isChosenFromList(listed) ? listed : null });
  const tenants = useAnswer(fetchTenants, { about: type === 'TenantDocument' ? type : null });
  const units = useAnswer(() => LeaseService.fetchCreateOptionsSpaces('Unit', buildingId!), {
    about: buildingId,
  });
  const unitSection = (title: string, isVacant: boolean) => ({
    title,
    data: (units.answer?.list ?? [])
      .filter(({ vacantStatus }) => (vacantStatus === 'Vacant') === isVacant)
      .flatMap((group) => group.units ?? []),
  });

  return (
    <UploadDialog
      ownerType={type}
      owner={type === 'TenantDocument' ? tenantIds : id!}
      isOwnerValid={form.isValid}
      onSaved={onSaved}
      onDismiss={onDismiss}
    >
      <FormModalRow
        type={RowType.Select}
        title={texts.documentCategory}
        autoSelect={false}
        options={(categories.answer ?? []).map((value) => ({ value, name: nameOf(value) }))}
        loading={categories.isLoading}
        value={type}
        // What was chosen before belongs to the former category.
        onValueChange={(value) => form.change({ type: value, ...nobody })}
        error={errors.type ?? categories.error}
      />
      {isUnit && (
        <>
          <Field title={strings.common.Buildings}>
            <SingleSelectPicker
              title={strings.common.Buildings}
              options={records.answer}
              selectedOptionId={buildingId}
              onSelectedOptionIdChange={(building) => form.change({ buildingId: building, id: null })}
              error={errors.buildingId ?? records.error}
              autoClose
            />
          </Field>
          <Field title={texts.selectUnit}>
            <MultiGroupSingleSelectPicker
              title={texts.selectUnit}
              options={[unitSection(texts.vacant, true), unitSection(texts.occupied, false)]}
              selectedOptionId={id}
              onSelectedOptionIdChange={choose}
              error={errors.id ?? units.error}
              autoClose
            />
          </Field>
        </>
      )}
      {type === 'TenantDocument' && (
        <Field title={texts.tenantSelect}>
          <MultiSelectSectionPicker
            title={texts.tenantSelect}
            options={tenants.isLoading ? null : tenantSections(tenants.answer?.list ?? [])}
            selectedOptionIds={tenantIds}
            onSelectedOptionIdsChange={(ids) => form.change({ tenantIds: ids })}
            error={errors.tenantIds ?? tenants.error}
          />
        </Field>
      )}
      {type === 'LeaseClauseDocument' && (
        <FormModalRow
          type={RowType.Lease}
          title={texts.leaseSelect}
          value={leaseName}
          onValueChange={(lease) => form.change({ id: lease.id, leaseName: lease.name })}
          error={errors.id}
        />
      )}
      {type === 'EmployeeDocument' && (
        <Field title={texts.employeeSelect}>
          <CustomPicker
            title={texts.employeeSelect}
            options={records.answer}
            selectedOptionId={id}
            onSelectedOptionIdChange={choose}
            error={errors.id ?? records.error}
            itemRender={({ name, isActive }) => (
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
                <DotItem color={isActive ? Colors.green : Colors.orange} />
                <Text>{name}</Text>
              </View>
            )}
          />
        </Field>
      )}
      {isChosenFromList(type) && type !== 'EmployeeDocument' && (
        <Field title={nameOf(type)}>
          <SingleSelectPicker
            title={nameOf(type)}
            options={records.answer}
            selectedOptionId={id}
            onSelectedOptionIdChange={choose}
            error={errors.id ?? records.error}
            autoClose
          />
        </Field>
      )}
    </UploadDialog>
  );
}
