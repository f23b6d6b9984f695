import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { TextLabel } from '#/components/labels/TextLabel';
import { CheckItem } from '#/components/switches/CheckItem';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { useTaskForm } from './useTaskForm';

/** What a new task is, and who pays for it. */
export function TaskFields({ form }: { form: ReturnType<typeof useTaskForm> }) {
  const texts = strings.teamTime.task.create;
  const { billableType, isAllowBillableOverride } = form.values;
  const payers = {
    billPriceToOwnerPerHour: texts.billableToOwner,
    billPriceToOccupantPerHour: texts.billableToOccupant,
  };
  return (
    <>
      <FormModalRow type={RowType.String} title={texts.taskName} isRequired {...form.field('taskName')} />
      <FormModalRow
        type={RowType.Note}
        title={texts.tashShortDescription}
        placeholder={texts.maximun100}
        {...form.field('description')}
      />
      <Text style={{ marginVertical: 10, color: Colors.MONO_2 }}>{texts.taskRateDefaultSetting}</Text>
      <TextLabel title={texts.defaultBillTo} />
      <SegmentedControlTabWithIcon
        values={[texts.nonBillable, texts.owner]}
        selectedIndex={Number(billableType)}
        onTabPress={(index) => form.change({ billableType: index ? '1' : '0' })}
      />
      <CheckItem
        name={texts.allowBillableOverride}
        value={isAllowBillableOverride}
        onPress={() => form.change({ isAllowBillableOverride: !isAllowBillableOverride })}
      />
      {form.rates.map((rate) => (
        <FormModalRow
          key={rate}
          type={RowType.Money}
          title={`${payers[rate]},${texts.perHour}`}
          isRequired
          {...form.field(rate)}
        />
      ))}
      <FormModalRow type={RowType.Note} title={texts.notes} {...form.field('notes')} />
    </>
  );
}
