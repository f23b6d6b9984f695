import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { TaskFields } from '#/pages/Panel/Team/TaskFields';
import { TimeTrackingService } from '#/pages/Panel/Team/TimeTrackingService';
import { useTaskForm } from '#/pages/Panel/Team/useTaskForm';

type Props = { projectId: number; onCreated: (taskId: number) => void; onDismiss: () => void };

/** Makes a task for the project of a time entry. It shows as long as it is mounted. */
export function CreateTaskDialog({ projectId, onCreated, onDismiss }: Props) {
  const { create: texts, createTask } = strings.teamTime.task;
  const { submit, isBusy } = useSubmit();
  const form = useTaskForm(['billPriceToOwnerPerHour']);
  const send = () =>
    submit(() => TimeTrackingService.createTask({ ...form.task, projectId }), {
      success: texts.success,
      onDone({ id }) {
        onCreated(id);
        onDismiss();
      },
      onQueued: onDismiss,
    });
  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{createTask}</FormModal.Title>}
    >
      <FormModal.Content>
        <TaskFields form={form} />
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
