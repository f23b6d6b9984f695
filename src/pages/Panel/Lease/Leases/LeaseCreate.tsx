import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { Table } from '#/components/cards/Table';
import { DatePicker } from '#/components/forms/DatePicker';
import { FormPage } from '#/components/forms/FormPage';
import { MultiSelectSectionPicker } from '#/components/pickers/MultiSelectSectionPicker';
import { RichTextCard } from '#/components/pickers/RichTextCard';
import { Colors } from '#/components/theme/Colors';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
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
import type { SpaceKind } from '../LeaseService';
import { LeaseService } from '../LeaseService';
import { leases } from '../leaseSlices';
import { SelectSpaceModal } from '../SelectSpaceModal';
import { SimpleTenantCreateModal } from '../SimpleTenantCreateModal';
import { tenantSections } from '../tenantSections';
import { AddSpaceButton } from './AddSpaceButton';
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
  const [spaceKind, setSpaceKind] = useState<SpaceKind | null>(null);
  const [isCreatingTenant, setIsCreatingTenant] = useState(false);

  const save = () =>
    submit(() => LeaseService.quickCreateLease(quickLeaseBody(form.values)), {
      success: strings.common['successful-create'],
      // From here on the lease exists: whatever fails later, nobody can make it twice.
      closes: true,
      async onDone({ leaseAgreementId: id }) {
        try {
          if (!profile?.isHopemAccount) await LeaseService.markAsFinal(id);
        } finally {
          dispatch(leases.actions.reload());
        }
        await service.syncDetails(id);
        await service.navigateToDetails({ id }, false);
      },
    });

  const texts = strings.leases.create;
  const { Building, SpaceType, Space, Action, Remove } = strings.common;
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
      <GenericCard title={strings.leases.row.spaces}>
        <Text>{texts.addSpace}</Text>
        <View style={{ flexDirection: 'row', gap: 10, marginVertical: 15 }}>
          <AddSpaceButton icon="door" text={strings.common.AddUnit} onPress={() => setSpaceKind('Unit')} />
          <AddSpaceButton
            icon="parking"
            text={strings.common.AddParking}
            onPress={() => setSpaceKind('Parking')}
          />
          <AddSpaceButton
            icon="archive-outline"
            text={strings.common.AddStorage}
            onPress={() => setSpaceKind('Storage')}
          />
        </View>
        {spaces.length > 0 && (
          <Table
            headers={[
              { name: Building, width: '30%' },
              { name: SpaceType, width: '22%' },
              { name: Space, width: '20%' },
              { name: Action, width: '28%' },
            ]}
            data={spaces.map((space) => ({
              building: { value: space.buildingName },
              type: { value: strings.application.application.create.spaceType[space.spaceType] },
              space: { value: space.unitName },
              action: {
                value: Remove,
                textColor: Colors.governorBay,
                onClick: () => form.change({ spaces: spaces.filter(({ key }) => key !== space.key) }),
              },
            }))}
          />
        )}
      </GenericCard>
      <RichTextCard
        title={strings.leadsContact.create.internalNote}
        message={comments}
        updateMessage={(html) => form.change({ comments: html })}
      />
      {spaceKind && (
        <SelectSpaceModal
          spaceType={spaceKind}
          showPrice={false}
          onSave={(space) =>
            form.change({ spaces: [...spaces.filter(({ key }) => key !== space.key), space] })
          }
          onDismiss={() => setSpaceKind(null)}
        />
      )}
      {isCreatingTenant && (
        <SimpleTenantCreateModal
          onSave={(id) => id && form.change({ tenantIds: [...tenantIds, id] })}
          onDismiss={() => setIsCreatingTenant(false)}
        />
      )}
    </FormPage>
  );
}
