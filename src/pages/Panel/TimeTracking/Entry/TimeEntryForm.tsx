import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { Tag } from '#/components/cards/Tag';
import { TagsField } from '#/components/documents/TagsField';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import type { SelectOption } from '#/components/forms/SelectOption';
import { BottomModalSelect } from '#/components/pickers/BottomModalSelect';
import { BottomSaveButton } from '#/components/theme/BottomSaveButton';
import { Colors } from '#/components/theme/Colors';
import { DashedBlueButton } from '#/components/theme/DashedBlueButton';
import { IconBtn } from '#/components/theme/IconBtn';
import { ModalButton } from '#/components/theme/ModalButton';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { dayjs } from '#/core/dates';
import { dateTimeToMoment, stringToDateObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { globalActions } from '#/frame/globalSlice';
import { NavigationManager } from '#/frame/NavigationManager';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { errorMessage } from '#/network/errors';
import { usePickTicket } from '#/pages/Panel/Expenses/usePickTicket';
import { showAlert, showConfirm } from '#/platform/dialogs';
import { LinkedTicket } from '../LinkedTicket';
import { RunningTime } from '../RunningTime';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import { useToday } from '../useToday';
import { stoppedNow } from '../WaitingEntries';
import { changeSpan, minutesSince, spanFields } from '../workSpan';
import { BillTypeField } from './BillTypeField';
import { CreateTaskDialog } from './CreateTaskDialog';
import { EntryDialog } from './EntryDialog';
import type { EntryTicket, EntryValues, Opener } from './entryForm';
import { linkTicket, newValues, toRequest, valuesOf, workFields } from './entryForm';
import { TimeFields } from './TimeFields';
import { useEntryChoices } from './useEntryChoices';

type Props = {
  entry: TimeEntryDetail | null;
  opener: Opener;
  /** The entry is the user's timer, running or just stopped. */
  isTimer: boolean;
  canEdit: boolean;
  canSetTimes: boolean;
  onStopped: (entry: TimeEntryDetail) => void;
};

const { NON_BILLABLE } = constants.BillableTypes;
const { Timeentry_Create, Timeentry_Update, Timeentry_Delete } = constants.IntercomEvents;

/** Starts and stops a timer, or records what was worked. */
export function TimeEntryForm({ entry, opener, isTimer, canEdit, canSetTimes, onStopped }: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const dispatch = useDispatch();
  const page = usePage();
  const { submit, isBusy } = useSubmit();
  const userId = useSelector(({ panel }: RootState) => panel.user.id);
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const ownTimer = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const form = useForm(() => (entry ? valuesOf(entry) : newValues(opener, userId)));
  const choices = useEntryChoices(form.values, entry, isManager);
  const { values, options, task, hasOtherTimer } = choices;
  const [isCreatingTask, setIsCreatingTask] = useState(false);
  const today = useToday();

  const isRunning = !!entry?.hasOngoingTimer;
  const isLocked = isRunning || !canEdit;
  const isChosen = !!values.employeeId && !!values.projectId && !!values.taskId;
  const needsBuilding = !!values.billableType && values.billableType !== NON_BILLABLE;
  const isReady = isChosen && (!needsBuilding || !!values.buildingId);
  const isSaved = !!entry && !isTimer;
  const canSave = isChosen && !isBusy && (values.span.minutes > 0 || isSaved);

  function save() {
    const request = toRequest(values, entry);
    const nameOf = (list: SelectOption[], id: number | null) => list.find(({ value }) => value === id)?.name;
    const shown = {
      timeTrackingTimeEntryId: request.timeTrackingTimeEntryId,
      employeeId: request.employeeId,
      issueId: request.issueId,
      employeeName: nameOf(options.employees, values.employeeId),
      projectName: nameOf(options.projects, values.projectId),
      taskName: nameOf(options.tasks, values.taskId),
      buildingName: nameOf(options.buildings, values.buildingId),
      notes: values.notes,
      billableType: request.billableType,
      day: values.span.day,
      minutes: values.span.minutes,
    };
    submit(() => TimeEntryService.save(request, shown), {
      success: isSaved ? strings.common.updateSuccessful : texts.created,
      closes: true,
      onDone(reply) {
        if (isSaved) LogIntercomEvent(Timeentry_Update);
        else LogIntercomEvent(Timeentry_Create, { timeEntryId: reply?.id });
      },
    });
  }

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
    const started = dateTimeToMoment(timer.timeEntryStartTime);
    const isOwn = ownTimer?.timeTrackingTimeEntryId === timer.timeTrackingTimeEntryId;
    const forget = () => isOwn && dispatch(globalActions.setOngoingTimer(null));
    submit(() => TimeEntryService.stopTimer(timer, stoppedNow(timer, started)), {
      onDone() {
        forget();
        onStopped({
          ...timer,
          hasOngoingTimer: false,
          isEditable: true,
          timeEntryStopTime: stringToDateObject(now),
          totalTimeInMinutes: Math.max(0, minutesSince(started, now)),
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

  const close = NavigationManager.panel.goBack;
  const remove = (id: number) =>
    showConfirm('', texts.cancelCreate, () =>
      submit(() => TimeEntryService.delete(id), {
        closes: true,
        onDone: () => LogIntercomEvent(Timeentry_Delete),
      }),
    );

  const pick = usePickTicket();
  const pickTicket = (ticket: EntryTicket | null) =>
    pick({
      ticket,
      buildingName: options.buildings.find(({ value }) => value === values.buildingId)?.name,
      unitName: options.units.find(({ value }) => value === values.unitId)?.name,
      onPick: (picked) => form.change(linkTicket(picked as EntryTicket | null)),
    });

  /** A choice out of a sheet, and what it takes along when it changes. */
  const select = (
    field: 'employeeId' | 'projectId' | 'taskId' | 'buildingId' | 'unitId',
    title: string,
    list: SelectOption[],
    alongWith: Partial<EntryValues> = {},
  ) => ({
    title,
    options: list,
    value: values[field],
    onValueChange(value: number | '') {
      if ((value || null) !== values[field]) form.change({ [field]: value || null, ...alongWith });
    },
    modalLeftTitle: title,
    isUseCloseIcon: true,
    isAutoClose: true,
    borderColor: Colors.warmererGrey,
    disabled: isLocked,
  });

  const canStart = isReady && !hasOtherTimer && !isBusy;
  const startOrStop = isRunning ? (
    <BottomSaveButton
      saveTitle={texts.stopTimer}
      color={Colors.red_2}
      onSave={isBusy ? undefined : () => stop(entry)}
    />
  ) : (
    !entry &&
    values.span.day === today && (
      <BottomSaveButton
        saveTitle={texts.startATimer}
        color={canStart ? Colors.mountainMeadow : Colors.grey}
        onSave={canStart ? start : undefined}
      />
    )
  );

  const missing = [
    [texts.requiredTimerFields, texts.requiredTimerFieldsWithBuilding],
    [texts.requiredTimerFieldsWithEmployee, texts.requiredTimerFieldsWithEmployeeWithBuilding],
  ][Number(isManager)]![Number(needsBuilding)];

  const status = entry?.timeTrackingTimeEntryStatus ?? '';
  const { approved, submitted } = strings.teamTime.timeEntryStatus;
  const statusTag = status.includes('Approved')
    ? { text: approved, tagColor: 'green' }
    : status.includes('Submitted') && { text: submitted, tagColor: 'orange' };

  return (
    <EntryDialog
      onCancel={entry && isTimer ? () => remove(entry.timeTrackingTimeEntryId) : close}
      right={
        isRunning && isTimer ? (
          <IconBtn icon="chevron-down" size={30} label={strings.common.Close} onPress={close} />
        ) : (
          !isLocked && (
            <ModalButton textColor={canSave ? undefined : Colors.grey} onPress={canSave ? save : undefined}>
              {strings.modal.save}
            </ModalButton>
          )
        )
      }
      footer={startOrStop}
    >
      <GenericCard>
        {statusTag && <Tag isBig styles={{ marginBottom: 10 }} {...statusTag} />}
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
          <BottomModalSelect
            {...select('employeeId', texts.employeeField, options.employees)}
            isRequired
            optionSuffixView={<Icon source="timer-outline" size={20} color={Colors.MONO_3} />}
          />
        )}
        {values.ticket ? (
          <LinkedTicket ticket={values.ticket} onChange={pickTicket} isChangeDisabled={isLocked} />
        ) : (
          !isLocked && <DashedBlueButton title={texts.linkToATicket} onPress={() => pickTicket(null)} />
        )}
        <BottomModalSelect
          {...select('projectId', texts.projectField, options.projects, { taskId: null, billableType: null })}
          isRequired
          autoSelect
          error={isLocked ? null : choices.error}
        />
        <BottomModalSelect
          {...select('taskId', texts.taskField, options.tasks, { billableType: null })}
          isRequired
          autoSelect
          disabled={isLocked || !values.projectId}
          onCreateOption={choices.canCreateTask ? () => setIsCreatingTask(true) : undefined}
          createOptionButtonTitle={strings.teamTime.task.createTask}
        />
        {isCreatingTask && (
          <CreateTaskDialog
            projectId={values.projectId!}
            onCreated={(taskId) => {
              form.change({ taskId, billableType: null });
              choices.reloadTasks();
            }}
            onDismiss={() => setIsCreatingTask(false)}
          />
        )}
        {values.billableType && (
          <BillTypeField
            value={values.billableType}
            onChange={(billableType) => form.change({ billableType })}
            canOverride={!!task?.isAllowBillableOverride}
            disabled={isLocked}
          />
        )}
        <BottomModalSelect
          {...select('buildingId', texts.building, options.buildings, { unitId: null })}
          isRequired={needsBuilding}
          disabled={isLocked || !!values.ticket?.locationBuildingId}
        />
        <BottomModalSelect
          {...select('unitId', texts.space, options.units)}
          disabled={isLocked || !values.buildingId || !!values.ticket?.locationUnitId}
        />
        {!isLocked && <TagsField {...form.field('tags')} />}
        <FormModalRow type={RowType.Note} title={texts.notes} disabled={isLocked} {...form.field('notes')} />
      </GenericCard>
      {isSaved && canEdit && !isRunning && !status.includes('Billed') && (
        <View style={{ margin: 15 }}>
          <OutlineButton
            title={strings.teamTime.deleteTimeEntry}
            titleColor={Colors.red_2}
            borderColor={Colors.red_2}
            onPress={() => remove(entry.timeTrackingTimeEntryId)}
          />
        </View>
      )}
    </EntryDialog>
  );
}
