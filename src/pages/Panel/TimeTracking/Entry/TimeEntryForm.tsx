import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { BottomSaveButton } from '#/components/theme/BottomSaveButton';
import { Colors } from '#/components/theme/Colors';
import { DashedBlueButton } from '#/components/theme/DashedBlueButton';
import { DialogButton } from '#/components/theme/DialogButton';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { dayjs } from '#/core/dates';
import { dateTimeToMoment, stringToDateObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { globalActions } from '#/frame/globalSlice';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { errorMessage } from '#/network/errors';
import { usePickTicket } from '#/pages/Panel/Expenses/usePickTicket';
import { showAlert, showConfirm } from '#/platform/dialogs';
import { LinkedTicket } from '../LinkedTicket';
import { RunningTime } from '../RunningTime';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import { changeSpan, minutesSince, spanFields } from '../workSpan';
import { CreateTaskDialog } from './CreateTaskDialog';
import type { EntryTicket, Opener } from './entryForm';
import { linkTicket, newValues, toRequest, valuesOf, workFields } from './entryForm';
import { TimeFields } from './TimeFields';
import { useEntryChoices } from './useEntryChoices';

type Props = {
  entry: TimeEntryDetail | null;
  opener: Opener;
  canEdit: boolean;
  canSetTimes: boolean;
  onStopped: (entry: TimeEntryDetail) => void;
};

const { NON_BILLABLE, OWNER } = constants.BillableTypes;

/** Starts and stops a timer, or records what was worked. */
export function TimeEntryForm({ entry, opener, canEdit, canSetTimes, onStopped }: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const { create: taskTexts } = strings.teamTime.task;
  const dispatch = useDispatch();
  const page = usePage();
  const { submit, isBusy } = useSubmit();
  const userId = useSelector(({ panel }: RootState) => panel.user.id);
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const ownTimer = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const form = useForm(() => (entry ? valuesOf(entry) : newValues(opener, userId)));
  const { values, options, task, canCreateTask, reloadTasks, hasOtherTimer } = useEntryChoices(
    form.values,
    entry,
    isManager,
  );

  const [isCreatingTask, setIsCreatingTask] = useState(false);

  const isRunning = !!entry?.hasOngoingTimer;
  const isLocked = isRunning || !canEdit;
  const isChosen = !!values.employeeId && !!values.projectId && !!values.taskId;
  const needsBuilding = !!values.billableType && values.billableType !== NON_BILLABLE;
  const isReady = isChosen && (!needsBuilding || !!values.buildingId);
  const isToday = values.span.day === dayjs().format('YYYY-MM-DD');
  const canSave = !isLocked && isChosen && (values.span.minutes > 0 || !!entry?.isSystemGenerated);

  const save = () =>
    submit(() => TimeEntryService.save(toRequest(values, entry)), { success: texts.created, closes: true });

  function start() {
    // An open form may have waited for a while: what was not picked counts from now.
    const span = changeSpan(values.span, { minutes: values.span.minutes }, dayjs());
    const { startTime } = spanFields(span);
    submit(
      () => TimeEntryService.startTimer({ ...workFields(values), startTime, initialTotalTimeInMinutes: 0 }),
      { closes: true },
    );
  }

  function stop(timer: TimeEntryDetail) {
    const now = dayjs();
    const isOwn = ownTimer?.timeTrackingTimeEntryId === timer.timeTrackingTimeEntryId;
    const forget = () => isOwn && dispatch(globalActions.setOngoingTimer(null));
    submit(() => TimeEntryService.stopTimer(timer), {
      onDone() {
        forget();
        onStopped({
          ...timer,
          hasOngoingTimer: false,
          isEditable: true,
          timeEntryStopTime: stringToDateObject(now),
          totalTimeInMinutes: Math.max(0, minutesSince(dateTimeToMoment(timer.timeEntryStartTime), now)),
        });
      },
      onQueued() {
        forget();
        closePage(page?.key);
      },
      onFailed(error) {
        if (!errorMessage(error).includes('Cannot find ongoing timer')) return;
        dispatch(globalActions.fetchOngoingTimer());
        showAlert('', texts.timerInterruption, [
          { text: strings.common.ok, onPress: () => closePage(page?.key) },
        ]);
      },
    });
  }

  const remove = (id: number) =>
    showConfirm('', texts.cancelCreate, () => submit(() => TimeEntryService.delete(id), { closes: true }));

  const pick = usePickTicket();
  const pickTicket = (ticket: EntryTicket | null) =>
    pick({
      ticket,
      buildingName: options.buildings.find(({ value }) => value === values.buildingId)?.name,
      unitName: options.units.find(({ value }) => value === values.unitId)?.name,
      onPick: (picked) => form.change(linkTicket(picked as EntryTicket | null)),
    });

  const select = (
    title: string,
    list: { value: any; name: string }[],
    value: unknown,
    fields: object = {},
  ) => ({
    type: RowType.Select,
    title,
    options: list,
    value,
    disabled: isLocked,
    ...fields,
  });
  const none = { value: null, name: '—' };
  const billTypes = [
    { value: NON_BILLABLE, name: taskTexts.nonBillable },
    { value: OWNER, name: taskTexts.billableToOwner },
  ];
  const missing = [
    [texts.requiredTimerFields, texts.requiredTimerFieldsWithBuilding],
    [texts.requiredTimerFieldsWithEmployee, texts.requiredTimerFieldsWithEmployeeWithBuilding],
  ][Number(isManager)]![Number(needsBuilding)];

  const canStart = isReady && !hasOtherTimer && !isBusy;
  const finish = isRunning ? () => stop(entry) : canSave ? save : undefined;
  const action = isBusy ? undefined : finish;

  return (
    <FormPage
      onSave={action}
      saveTitle={isRunning ? texts.stopTimer : undefined}
      otherBar={
        !entry &&
        isToday && (
          <BottomSaveButton
            saveTitle={texts.startATimer}
            color={canStart ? Colors.governorBay : Colors.grey}
            onSave={canStart ? start : undefined}
          />
        )
      }
    >
      <GenericCard>
        {isRunning ? (
          <RunningTime
            start={dateTimeToMoment(entry.timeEntryStartTime)}
            style={{ fontSize: 60, textAlign: 'center' }}
          />
        ) : (
          <TimeFields
            span={values.span}
            onChange={(span) => form.change({ span })}
            disabled={isLocked || !canSetTimes}
            withoutTimes={entry?.isSystemGenerated}
          />
        )}
        {!isLocked && !isReady && <Text style={{ marginTop: 10, color: Colors.MONO_2 }}>{missing}</Text>}
        {!entry && hasOtherTimer && (
          <Text style={{ marginTop: 10, color: Colors.MONO_2 }}>{texts.anotherTimerRunning}</Text>
        )}
      </GenericCard>
      <GenericCard>
        {isManager && (
          <FormModalRow
            {...select(texts.employeeField, options.employees, values.employeeId)}
            onValueChange={(employeeId) => form.change({ employeeId })}
          />
        )}
        {values.ticket ? (
          <LinkedTicket ticket={values.ticket} onChange={pickTicket} isChangeDisabled={isLocked} />
        ) : (
          !isLocked && <DashedBlueButton title={texts.linkToATicket} onPress={() => pickTicket(null)} />
        )}
        <FormModalRow
          {...select(texts.projectField, options.projects, values.projectId)}
          isRequired
          onValueChange={(projectId) => form.change({ projectId, taskId: null, billableType: null })}
        />
        <FormModalRow
          {...select(texts.taskField, options.tasks, values.taskId)}
          isRequired
          onValueChange={(taskId) => form.change({ taskId, billableType: null })}
        />
        {!isLocked && canCreateTask && (
          <View style={{ alignItems: 'flex-start', marginTop: -8 }}>
            <DialogButton onPress={() => setIsCreatingTask(true)}>
              {strings.teamTime.task.createTask}
            </DialogButton>
          </View>
        )}
        {isCreatingTask && (
          <CreateTaskDialog
            projectId={values.projectId!}
            onCreated={(taskId) => {
              form.change({ taskId, billableType: null });
              reloadTasks();
            }}
            onDismiss={() => setIsCreatingTask(false)}
          />
        )}
        <FormModalRow
          {...select(texts.billableType, billTypes, values.billableType, {
            disabled: isLocked || !task?.isAllowBillableOverride,
            autoSelect: false,
          })}
          onValueChange={(billableType) => form.change({ billableType })}
        />
        <FormModalRow
          {...select(texts.building, [none, ...options.buildings], values.buildingId, {
            disabled: isLocked || !!values.ticket?.locationBuildingId,
            autoSelect: false,
          })}
          isRequired={needsBuilding}
          onValueChange={(buildingId) => form.change({ buildingId, unitId: null })}
        />
        <FormModalRow
          {...select(texts.space, [none, ...options.units], values.unitId, {
            disabled: isLocked || !!values.ticket?.locationUnitId,
            autoSelect: false,
          })}
          onValueChange={(unitId) => form.change({ unitId })}
        />
        {!isLocked && <TagsField {...form.field('tags')} />}
        <FormModalRow type={RowType.Note} title={texts.notes} disabled={isLocked} {...form.field('notes')} />
      </GenericCard>
      {entry && (isRunning || canEdit) && !entry.timeTrackingTimeEntryStatus?.includes('Billed') && (
        <View style={{ margin: 15 }}>
          <OutlineButton
            title={strings.teamTime.deleteTimeEntry}
            titleColor={Colors.red_2}
            borderColor={Colors.red_2}
            onPress={() => remove(entry.timeTrackingTimeEntryId)}
          />
        </View>
      )}
    </FormPage>
  );
}
