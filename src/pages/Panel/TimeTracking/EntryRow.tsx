import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Facts, InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { BillTypeTag } from '#/components/labels/BillTypeTag';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { RunningTime } from './RunningTime';

export interface ShownEntry {
  employeeName?: string | null;
  projectName?: string | null;
  taskName?: string | null;
  buildingName?: string | null;
  notes?: string | null;
  billableType?: string | null;
  timerStatus?: string | null;
  approvalStatus?: string | null;
  isBilled?: boolean | null;
  isEditable?: boolean;
  timeEntryStartTime?: string | null;
  hasBeenChangedAfterCreation?: boolean;
  /** Else somebody has typed it. Missing for a week's sums and for what has yet to reach the server. */
  isCreatedByTimer?: boolean;
  /** In a list of several days. */
  shownDay?: string | null;
}

type Props = {
  entry: ShownEntry;
  minutes: number;
  isRunning?: boolean;
  /** It was saved without a connection. */
  isWaiting?: boolean;
  /** Nothing is cut: no page behind it tells more. */
  isWhole?: boolean;
};

const approvalIcons: Record<string, [icon: string, color: string]> = {
  PendingReview: ['clock-outline', Colors.orange_1],
  PendingApproval: ['clock-outline', Colors.orange_1],
  Approved: ['check-circle-outline', Colors.green_2],
};

/** What was worked on, and for how long. */
export function EntryRow({ entry, minutes, isRunning, isWaiting, isWhole }: Props) {
  const { employeeName, projectName, taskName, buildingName, notes, approvalStatus } = entry;
  const [icon, color] = approvalIcons[approvalStatus ?? ''] ?? [];
  const isFromServer = entry.timerStatus === 'SystemGenerated';
  const { isCreatedByTimer } = entry;
  const origin = entry.hasBeenChangedAfterCreation
    ? 'pencil'
    : isCreatedByTimer || isRunning
      ? 'timer-outline'
      : isCreatedByTimer === false && 'keyboard-outline';
  return (
    <View
      style={{ flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 8, backgroundColor: 'white' }}
    >
      <View style={{ flex: 1 }}>
        <Text numberOfLines={isWhole ? undefined : 1} style={{ lineHeight: 22, fontWeight: '700' }}>
          {taskName}
        </Text>
        <InRow value={isWhole ? 'whole' : 'cut'}>
          <Facts>
            {isFromServer && (
              <KeyValueRow
                viewValue={<Tag tagColor="orange" text={strings.teamTime.timeEntryStatus.systemGenerated} />}
              />
            )}
            <KeyValueRow value={employeeName} />
            <KeyValueRow value={projectName} />
            <KeyValueRow value={buildingName} />
            <KeyValueRow value={notes} />
            {!!entry.billableType && (
              <KeyValueRow viewValue={<BillTypeTag billType={entry.billableType} />} />
            )}
            {isWaiting && <KeyValueRow value={strings.offline.waiting} valueColor={Colors.orange_1} />}
          </Facts>
        </InRow>
      </View>
      <View style={{ alignItems: 'flex-end', gap: 6 }}>
        {isRunning ? (
          <RunningTime
            start={entry.timeEntryStartTime!}
            style={{ fontSize: 20, color: Colors.governorBay }}
          />
        ) : (
          <Text style={{ fontSize: 20 }}>{numberToHhMm(minutes)}</Text>
        )}
        {!!entry.shownDay && (
          <Text style={{ color: Colors.MONO_2 }}>{toDateDisplayFormat(entry.shownDay, 'll')}</Text>
        )}
        <View style={{ flexDirection: 'row', gap: 6 }}>
          {entry.isBilled && <Icon source="receipt-text-check-outline" size={20} color={Colors.green_2} />}
          {!isRunning && icon && <Icon source={icon} size={20} color={color} />}
          {!isRunning && !isWaiting && entry.isEditable === false && (
            <Icon source="lock-outline" size={20} color={Colors.MONO_2} />
          )}
          {origin && <Icon source={origin} size={20} color={Colors.MONO_2} />}
        </View>
      </View>
    </View>
  );
}
