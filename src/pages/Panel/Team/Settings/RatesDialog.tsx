import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { TextLabel } from '#/components/labels/TextLabel';
import { CheckItem } from '#/components/switches/CheckItem';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import type { ProjectTask, TeamMember } from './projectSettings';

type Item = ProjectTask | TeamMember;

type Props = { item: Item; onSave: (changes: Partial<TeamMember>) => void; onDismiss: () => void };

const types = ['NonBillable', 'BillableToOwner'];

/** Who pays for a task or for somebody's work, and how much. It shows as long as it is mounted. */
export function RatesDialog({ item, onSave, onDismiss }: Props) {
  const texts = strings.teamTime.task.create;
  const member = 'employeeId' in item ? item : null;
  const isPriced = (type?: string | null, canOverride?: boolean) => type !== 'NonBillable' || !!canOverride;
  const form = useForm(
    {
      billableType: item.billableType,
      isAllowBillableOverride: !!item.isAllowBillableOverride,
      isProjectManager: !!member?.isProjectManager,
      billPriceToOwnerPerHour: String(item.billPriceToOwnerPerHour ?? ''),
    },
    {
      // A rate that doesn't show is not asked for. A typed 0 is one, "0.00"; an emptied field reports "0".
      billPriceToOwnerPerHour: (price, { billableType, isAllowBillableOverride }) =>
        isPriced(billableType, isAllowBillableOverride) &&
        ['', '0'].includes(price) &&
        strings.errors.fieldRequired,
    },
  );
  const { billableType, isAllowBillableOverride, isProjectManager } = form.values;
  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{item.name}</FormModal.Title>}
    >
      <FormModal.Content>
        {member && (
          <>
            <Text>{member.jobTitle}</Text>
            <CheckItem
              name={strings.teamTime.project.filters.projectManagers}
              value={isProjectManager}
              onPress={() => form.change({ isProjectManager: !isProjectManager })}
            />
            {member.timeTrackingCostPerHour != null && (
              <Text style={{ marginVertical: 8 }}>
                {`${strings.employeeDetail.generalInfo.costRate} ${toCurrencyWithDollar(member.timeTrackingCostPerHour)}`}
              </Text>
            )}
          </>
        )}
        <TextLabel title={texts.defaultBillTo} />
        <SegmentedControlTabWithIcon
          values={[texts.nonBillable, texts.owner]}
          selectedIndex={types.indexOf(billableType ?? '')}
          onTabPress={(index) => form.change({ billableType: types[index] })}
        />
        <CheckItem
          name={texts.allowBillableOverride}
          value={isAllowBillableOverride}
          onPress={() => form.change({ isAllowBillableOverride: !isAllowBillableOverride })}
        />
        {isPriced(billableType, isAllowBillableOverride) && (
          <FormModalRow
            type={RowType.Money}
            title={`${texts.billableToOwner},${texts.perHour}`}
            isRequired
            {...form.field('billPriceToOwnerPerHour')}
          />
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.common.cancel}</DialogButton>
        <DialogButton onPress={() => form.isValid() && onSave(form.changes)}>
          {strings.common.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
