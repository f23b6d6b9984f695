import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { fetchTenants } from '#/pages/Panel/Documents/libraryOwners';
import type { TenantOption } from '#/pages/Panel/Lease/LeaseService';
import { SimpleTenantCreateModal } from '#/pages/Panel/Lease/SimpleTenantCreateModal';
import { tenantSections } from '#/pages/Panel/Lease/tenantSections';

type Props = {
  /** Chosen before. */
  tenantId?: number | null;
  /** Null when nobody was chosen. */
  onSave: (tenant: TenantOption | null) => void;
  onDismiss: () => void;
};

/** Asks for a past or current tenant, or makes one. It shows as long as it is mounted. */
export function TenantPickerModal({ tenantId = null, onSave, onDismiss }: Props) {
  // Rises when a tenant was made here.
  const reloadOn = useSelector(({ panel }: RootState) => panel.tenant.reloadCount);
  const { answer, error } = useAnswer(fetchTenants, { reloadOn });
  const [chosenId, setChosenId] = useState(tenantId);
  const [isCreating, setIsCreating] = useState(false);
  const groups: { status: string; tenants: TenantOption[] }[] = answer?.list ?? [];
  const chosen = groups.flatMap(({ tenants }) => tenants ?? []).find(({ id }) => id === chosenId) ?? null;

  const { findATenant, tenantSelect } = strings.application.application.create;
  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{findATenant}</FormModal.Title>}
    >
      <FormModal.Content>
        <MultiGroupSingleSelectPicker
          title={findATenant}
          placeholder={tenantSelect}
          options={answer || error ? tenantSections(groups) : null}
          selectedOptionId={chosenId}
          onSelectedOptionIdChange={(id) => id && setChosenId(id)}
          createTitle={strings.tenants.create.createTenant}
          createFunction={() => setIsCreating(true)}
          error={error}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.documents.cancel}</DialogButton>
        {/* A new tenant's name and address are on their way. */}
        <DialogButton disabled={!!chosenId && !chosen} onPress={() => onSave(chosen)}>
          {strings.documents.save}
        </DialogButton>
      </FormModal.Actions>
      {isCreating && (
        <SimpleTenantCreateModal
          onSave={(id) => id && setChosenId(id)}
          onDismiss={() => setIsCreating(false)}
        />
      )}
    </FormModal>
  );
}
