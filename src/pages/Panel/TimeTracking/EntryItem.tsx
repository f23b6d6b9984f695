import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { globalActions } from '#/frame/globalSlice';
import { NavigationManager } from '#/frame/NavigationManager';
import { useSubmit } from '#/frame/useSubmit';
import type { ShownEntry } from './EntryRow';
import { EntryRow } from './EntryRow';
import type { RunningTimer } from './TimeEntry';
import { TimeEntryService } from './TimeEntryService';
import { stoppedNow } from './unsentEntries';

type Props = {
  entry: ShownEntry & RunningTimer & { hasOngoingTimer?: boolean };
  minutes: number;
  /** What a tap does in place of opening the form. */
  onOpen?: () => void;
};

/** An entry of a list: a tap opens it, and a running timer can be stopped here. */
export function EntryItem({ entry, minutes, onOpen }: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const id = entry.timeTrackingTimeEntryId;
  const { waiting } = useSelector(({ panel }: RootState) => panel.timeEntry);
  const ownTimer = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const change = waiting.findLast((one) => one.timeTrackingTimeEntryId === id);
  const isRunning = !!entry.hasOngoingTimer && !change;
  const open = useTap(onOpen ?? (() => NavigationManager.panel.push('TimeEntry', { id })));
  const forget = () =>
    ownTimer?.timeTrackingTimeEntryId === id && dispatch(globalActions.setOngoingTimer(null));
  const stop = () =>
    submit(() => TimeEntryService.stopTimer(entry, stoppedNow(entry, readDate(entry.timeEntryStartTime))), {
      success: texts.timerStopped,
      onDone: forget,
      onQueued: forget,
    });
  return (
    <View style={cardStyles.row}>
      <TouchableOpacity accessibilityRole="button" onPress={open}>
        <EntryRow
          entry={change ? { ...entry, ...change, employeeName: entry.employeeName } : entry}
          minutes={change?.minutes ?? minutes}
          isRunning={isRunning}
          isWaiting={!!change}
        />
      </TouchableOpacity>
      {isRunning && (
        <View style={{ alignItems: 'flex-end', paddingHorizontal: 15, paddingBottom: 12 }}>
          <OutlineButton
            title={texts.stopTimer}
            titleColor={Colors.red_2}
            borderColor={Colors.red_2}
            onPress={stop}
          />
        </View>
      )}
    </View>
  );
}
