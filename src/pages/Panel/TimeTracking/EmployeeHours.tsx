import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { WorkedTime } from './ApprovalBar';
import { ApprovalBar } from './ApprovalBar';

type Line = WorkedTime & {
  employeeName?: string | null;
  jobTitle?: string | null;
  isEmployeeActive?: boolean | null;
  availableWorkHours?: number | null;
};

/** An employee with the hours worked, out of those that there are. */
export function EmployeeHours({ line }: { line: Line }) {
  const { activeStatus, inactiveStatus } = strings.teamTime.project;
  const isActive = line.isEmployeeActive !== false;
  const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;
  const small = { fontSize: 14, lineHeight: 20, color: Colors.label };
  return (
    <View style={{ marginBottom: 4 }}>
      <View style={row}>
        <Text
          numberOfLines={1}
          style={{ flex: 1, lineHeight: 24, fontWeight: '700', color: Colors.governorBay }}
        >
          {line.employeeName}
        </Text>
        <Text style={{ lineHeight: 24, fontVariant: ['tabular-nums'] }}>
          {numberToHhMm(line.workedTimeInMinutes ?? 0)}
        </Text>
      </View>
      <View style={row}>
        <Icon source="circle" size={8} color={isActive ? Colors.green_2 : Colors.red_2} />
        <Text style={small}>{isActive ? activeStatus : inactiveStatus}</Text>
        <Text numberOfLines={1} style={[small, { flex: 1 }]}>
          {line.jobTitle}
        </Text>
        <Text style={small}>{numberToHhMm((line.availableWorkHours ?? 0) * 60)}</Text>
      </View>
      <View style={{ alignItems: 'flex-start' }}>
        <ApprovalBar time={line} />
      </View>
    </View>
  );
}
