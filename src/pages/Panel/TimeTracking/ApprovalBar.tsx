import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';

export interface WorkedTime {
  workedTimeInMinutes?: number | null;
  approvedWorkedTimeInMinutes?: number | null;
  pendingApprovalWorkedTimeInMinutes?: number | null;
}

/** How much of the time is approved (green) or waits for it (yellow). */
export function ApprovalBar({ time }: { time?: WorkedTime | null }) {
  const { approved, submitted } = strings.teamTime.timeEntryStatus;
  const all = time?.workedTimeInMinutes;
  const parts = [
    { name: approved, minutes: time?.approvedWorkedTimeInMinutes ?? 0, color: Colors.green_3 },
    { name: submitted, minutes: time?.pendingApprovalWorkedTimeInMinutes ?? 0, color: Colors.yellow_4 },
  ].filter(({ minutes }) => all && minutes);
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'center',
        columnGap: 8,
      }}
    >
      <View
        role="img"
        aria-hidden={!parts.length}
        aria-label={parts.map(({ name, minutes }) => `${name}: ${numberToHhMm(minutes)}`).join(', ')}
        style={{
          flexDirection: 'row',
          width: 120,
          height: 12,
          overflow: 'hidden',
          borderRadius: 6,
          backgroundColor: Colors.warmererGrey,
        }}
      >
        {parts.map(({ name, minutes, color }) => (
          <View key={name} style={{ width: `${(100 * minutes) / all!}%`, backgroundColor: color }} />
        ))}
      </View>
      {time && !parts.length && (
        <Text style={{ fontSize: 14, color: Colors.MONO_2 }}>
          {strings.teamTime.rawEntries.nothingSubmitted}
        </Text>
      )}
    </View>
  );
}
