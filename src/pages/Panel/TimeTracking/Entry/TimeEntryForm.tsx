import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { IconBtn } from '#/components/buttons/IconBtn';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { ModalButton } from '#/components/dialogs/ModalButton';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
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
import { useToday } from '#/frame/useNow';
import { useSubmit } from '#/frame/useSubmit';
import { errorMessage } from '#/network/errors';
import { showAlert, showConfirm } from '#/platform/dialogs';
import { RunningTime } from '../RunningTime';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import { stoppedNow } from '../unsentEntries';
import { changeSpan, minutesSince, spanFields } from '../workSpan';
import { EntryDialog } from './EntryDialog';
import { EntryFields } from './EntryFields';
import type { Opener } from './entryForm';
import { changesOf, newValues, toRequest, toShown, valuesOf, workFields } from './entryForm';
import { TimeFields } from './TimeFields';
import { useEntryChoices } from './useEntryChoices';

type Props = {
  entry: TimeEntryDetail | null;
  opener: Opener;
  /** The entry is the user's timer, running or just stopped. */
  isTimer: boolean;
  /** The entry was stopped on this page, which knows its end by the phone's clock only. */
  isJustStopped: boolean;
  isEditable: boolean;
  /** Else only notes and ticket. */
  canEditAll: boolean;
  canSetTimes: boolean;
  onStopped: (entry: TimeEntryDetail) => void;
};

const { NON_BILLABLE } = constants.BillableTypes;
const { Timeentry_Create, Timeentry_Update, Timeentry_Delete } = constants.IntercomEvents;

/** The words that a status holds: "UnSubmitted" is not "Submitted". */
const wordsOf = (status?: string | null) => new Set(status?.match(/(Un)?(Approved|Submitted|Billed)/gi));

/** Starts and stops a timer, or records what was worked. */
export function TimeEntryForm({
  entry,
  opener,
  isTimer,
  isJustStopped,
  isEditable,
  canEditAll,
  canSetTimes,
  onStopped,
}: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const dispatch = useDispatch();
  const page = usePage();
  const { submit, isBusy } = useSubmit();
  const userId = useSelector(({ panel }: RootState) => panel.user.id);
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const ownTimer = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const [blank] = useState(() => newValues(opener, userId));
  const form = useForm(entry ? valuesOf(entry) : blank);
  const choices = useEntryChoices(form.values, entry, isManager);
  const { values, options, hasOtherTimer } = choices;
  const today = useToday();

  const isRunning = !!entry?.hasOngoingTimer;
  const isOpen = isEditable && !isRunning;
  const isLocked = !isOpen || !canEditAll;
  const isChosen = !!values.employeeId && !!values.projectId && !!values.taskId;
  const needsBuilding = !!values.billableType && values.billableType !== NON_BILLABLE;
  const isReady = isChosen && (!needsBuilding || !!values.buildingId);
  const isSaved = !!entry && !isTimer;
  // A timer may have run for less than a minute, and what was saved without a building can be corrected.
  const canSave = isChosen && !isBusy && (!!entry || (values.span.minutes > 0 && isReady));

  function save() {
    const request = toRequest(values, entry);
    const shown = toShown(request, values, options);
    const changes = entry && changesOf(entry, request, shown);
    // What the server tells otherwise is nobody's change.
    if (changes && isJustStopped) changes.details.before = {};
    submit(() => TimeEntryService.save(request, shown, changes), {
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

  const status = wordsOf(entry?.timeTrackingTimeEntryStatus);
  const { approved, submitted } = strings.teamTime.timeEntryStatus;
  const statusTag = status.has('Approved')
    ? { text: approved, tagColor: 'green' }
    : status.has('Submitted') && { text: submitted, tagColor: 'orange' };

  return (
    <EntryDialog
      onCancel={entry && isTimer ? () => remove(entry.timeTrackingTimeEntryId) : close}
      right={
        isRunning && isTimer ? (
          <IconBtn icon="chevron-down" size={30} label={strings.common.Close} onPress={close} />
        ) : (
          isOpen && (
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
      <EntryFields {...{ form, choices, isSaved, isOpen, isLocked, needsBuilding }} />
      {isSaved && !isLocked && !status.has('Billed') && (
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
