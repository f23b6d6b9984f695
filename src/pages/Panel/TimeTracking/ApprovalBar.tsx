import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';

export interface WorkedTime {
  workedTimeInMinutes?: number | null;
  approvedWorkedTimeInMinutes?: number | null;
  pendingApprovalWorkedTimeInMinutes?: number | null;
}

/** How much of the time is approved (green) or waits for it (yellow). */
export function ApprovalBar({ time, width = 120 }: { time?: WorkedTime | null; width?: number }) {
  const all = time?.workedTimeInMinutes;
  const part = (minutes: number | null | undefined, backgroundColor: string) =>
    !!all && !!minutes && <View style={{ width: `${(100 * minutes) / all}%`, backgroundColor }} />;
  return (
    <View
      style={{
        flexDirection: 'row',
        width,
        height: 12,
        overflow: 'hidden',
        borderRadius: 6,
        backgroundColor: Colors.warmererGrey,
      }}
    >
      {part(time?.approvedWorkedTimeInMinutes, Colors.green_3)}
      {part(time?.pendingApprovalWorkedTimeInMinutes, Colors.yellow_4)}
    </View>
  );
}
