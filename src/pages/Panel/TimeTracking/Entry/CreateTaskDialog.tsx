import { FormModal } from '#/components/forms/FormModal';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { CheckItem } from '#/components/pickers/CheckItem';
import { DialogButton } from '#/components/theme/DialogButton';
import { SegmentedControlTabWithIcon } from '#/components/theme/SegmentedControlTabWithIcon';
import { TextLabel } from '#/components/theme/TextLabel';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { NewTask } from '#/pages/Panel/Team/TimeTrackingService';
import { TimeTrackingService } from '#/pages/Panel/Team/TimeTrackingService';

type Props = { projectId: number; onCreated: (taskId: number) => void; onDismiss: () => void };

/** Makes a task for the project of a time entry. It shows as long as it is mounted. */
export function CreateTaskDialog({ projectId, onCreated, onDismiss }: Props) {
  const { create: texts, createTask } = strings.teamTime.task;
  const { fieldRequired } = strings.errors;
  const { submit, isBusy } = useSubmit();
  const form = useForm(
    {
      taskName: '',
      description: '',
      notes: '',
      billableType: '0' as NewTask['billableType'],
      isAllowBillableOverride: false,
      billPriceToOwnerPerHour: '',
    },
    {
      taskName: (name) => !name.trim() && fieldRequired,
      billPriceToOwnerPerHour: (price) => !Number(price) && fieldRequired,
    },
  );
  const { values } = form;
  const send = () => {
    const task = { ...values, billPriceToOwnerPerHour: Number(values.billPriceToOwnerPerHour), projectId };
    // The entry needs the new task's id, so the task can't wait for the connection.
    submit(() => TimeTrackingService.createTask(task, true), {
      success: texts.success,
      onDone({ id }) {
        onCreated(id);
        onDismiss();
      },
    });
  };
  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{createTask}</FormModal.Title>}
    >
      <FormModal.Content>
        <FormModalRow type={RowType.String} title={texts.taskName} isRequired {...form.field('taskName')} />
        <FormModalRow
          type={RowType.Note}
          title={texts.tashShortDescription}
          placeholder={texts.maximun100}
          {...form.field('description')}
        />
        <TextLabel title={texts.defaultBillTo} />
        <SegmentedControlTabWithIcon
          values={[texts.nonBillable, texts.owner]}
          selectedIndex={Number(values.billableType)}
          onTabPress={(index) => form.change({ billableType: index ? '1' : '0' })}
          numberOfLines={2}
          containerStyle={{ height: 'auto', minHeight: 40 }}
        />
        <CheckItem
          name={texts.allowBillableOverride}
          value={values.isAllowBillableOverride}
          onPress={() => form.change({ isAllowBillableOverride: !values.isAllowBillableOverride })}
        />
        <FormModalRow
          type={RowType.Money}
          title={`${texts.billableToOwner},${texts.perHour}`}
          isRequired
          {...form.field('billPriceToOwnerPerHour')}
        />
        <FormModalRow type={RowType.Note} title={texts.notes} {...form.field('notes')} />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.common.cancel}</DialogButton>
        <DialogButton disabled={isBusy} onPress={() => form.isValid() && send()}>
          {strings.common.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
