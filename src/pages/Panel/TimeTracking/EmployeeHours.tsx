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
  const row = { flexDirection: 'row', justifyContent: 'space-between', gap: 10 } as const;
  return (
    <View style={{ gap: 4, marginBottom: 8 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
        <Icon source="circle" size={10} color={isActive ? Colors.green_2 : Colors.red_2} />
        <Text style={{ color: Colors.MONO_2 }}>{isActive ? activeStatus : inactiveStatus}</Text>
      </View>
      <View style={row}>
        <Text style={{ flexShrink: 1, fontSize: 18, fontWeight: '700', color: Colors.governorBay }}>
          {line.employeeName}
        </Text>
        <Text style={{ fontSize: 18 }}>{numberToHhMm(line.workedTimeInMinutes ?? 0)}</Text>
      </View>
      <View style={row}>
        <Text style={{ flexShrink: 1, color: Colors.MONO_2 }}>{line.jobTitle}</Text>
        <Text style={{ color: Colors.MONO_2 }}>{numberToHhMm((line.availableWorkHours ?? 0) * 60)}</Text>
      </View>
      <View style={{ alignItems: 'flex-start' }}>
        <ApprovalBar time={line} />
      </View>
    </View>
  );
}
