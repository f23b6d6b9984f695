import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import { FormPage } from '#/components/forms/FormPage';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import { Lease } from '../Lease';
import { LeaseService } from '../LeaseService';
import { leases } from '../leaseSlices';
import { SimpleTenantCreateModal } from '../SimpleTenantCreateModal';
import { SpacesCard } from '../SpacesCard';
import { tenantSections } from '../tenantSections';
import type { QuickLease } from './quickLease';
import { quickLeaseBody } from './quickLease';

const newLease = (): QuickLease => ({
  tenantIds: [],
  isCustomStart: false,
  startDate: dayjs().startOf('day'),
  spaces: [],
  comments: '',
});

/** Makes a lease out of tenants, spaces and a start date, and opens it. */
export default function LeaseCreate() {
  const dispatch = useDispatch();
  const service = new DataService(Lease, useLoader());
  const { profile } = useSelector(userSelectors.getCurrent);
  // Rises when a tenant who was made offline has arrived.
  const reloadOn = useSelector(({ panel }: RootState) => panel.tenant.reloadCount);
  const tenants = useAnswer(LeaseService.fetchCreateOptionsTenant, { reloadOn });
  const { submit, isBusy } = useSubmit();
  const form = useForm(newLease);
  const { tenantIds, isCustomStart, startDate, spaces, comments } = form.values;
  const [isCreatingTenant, setIsCreatingTenant] = useState(false);

  const save = () =>
    submit(() => LeaseService.quickCreateLease(quickLeaseBody(form.values)), {
      success: strings.common['successful-create'],
      // From here on the lease exists: whatever fails later, nobody can make it twice.
      closes: true,
      async onDone({ id }) {
        // Not `try … finally`: the React Compiler leaves such a page out, and this one draws thousands of tenants.
        const end = profile?.isHopemAccount ? Promise.resolve() : LeaseService.markAsFinal(id);
        await end.finally(() => dispatch(leases.actions.reload()));
        await service.syncDetails(id);
        await service.navigateToDetails({ id }, false);
      },
    });

  const texts = strings.leases.create;
  const isComplete = tenantIds.length > 0 && spaces.length > 0;
  return (
    <FormPage onSave={isComplete && !isBusy ? save : undefined}>
      <GenericCard title={strings.common.tenant}>
        <Text style={{ marginBottom: 10 }}>{texts.searchToAddTenant}</Text>
        <MultiSelectSectionPicker
          title={texts.searchTenant}
          placeholder={texts.searchTenant}
          options={tenants.answer || tenants.error ? tenantSections(tenants.answer?.list ?? []) : null}
          selectedOptionIds={tenantIds}
          onSelectedOptionIdsChange={(ids) => form.change({ tenantIds: ids })}
          createTitle={strings.billCreate.createNewVendor}
          createFunction={() => setIsCreatingTenant(true)}
          error={tenants.error}
        />
      </GenericCard>
      <GenericCard title={texts.leaseStartDate}>
        <Text>{texts.selectLeaseStartDate}</Text>
        <CustomSegmentedControlTab
          values={[strings.common.Today, strings.common.Custom]}
          selectedIndex={isCustomStart ? 1 : 0}
          onTabPress={(index) => form.change({ isCustomStart: index === 1 })}
        />
        {isCustomStart && (
          <DatePicker
            formTitle={texts.startDate}
            value={startDate}
            onValueChange={(date) => form.change({ startDate: date })}
          />
        )}
      </GenericCard>
      <SpacesCard
        title={strings.leases.row.spaces}
        hint={texts.addSpace}
        spaces={spaces}
        onChange={(chosen) => form.change({ spaces: chosen })}
      />
      <RichTextCard
        title={strings.leadsContact.create.internalNote}
        message={comments}
        updateMessage={(html) => form.change({ comments: html })}
      />
      {isCreatingTenant && (
        <SimpleTenantCreateModal
          onSave={(id) => id && form.change((values) => ({ tenantIds: [...values.tenantIds, id] }))}
          onDismiss={() => setIsCreatingTenant(false)}
        />
      )}
    </FormPage>
  );
}
