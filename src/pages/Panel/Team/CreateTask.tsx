import { View } from 'react-native';
import { FormPage } from '#/components/forms/FormPage';
import { strings } from '#/core/texts/strings';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useSubmit } from '#/frame/useSubmit';
import { TaskFields } from './TaskFields';
import { TimeTrackingService } from './TimeTrackingService';
import { useTaskForm } from './useTaskForm';

/** Makes tasks for any project, one after the other. */
export default function CreateTask() {
  const { create: texts, createTask } = strings.teamTime.task;
  const page = usePage();
  const { submit, isBusy } = useSubmit();
  const form = useTaskForm(['billPriceToOwnerPerHour', 'billPriceToOccupantPerHour']);
  const send = () =>
    submit(() => TimeTrackingService.createTask(form.task), {
      success: texts.success,
      onDone: form.reset,
      onQueued: () => closePage(page?.key),
    });
  return (
    <FormPage saveTitle={createTask} onSave={isBusy ? undefined : () => form.isValid() && send()}>
      <View style={{ margin: 10, padding: 15, borderRadius: 5, backgroundColor: 'white' }}>
        <TaskFields form={form} />
      </View>
    </FormPage>
  );
}
