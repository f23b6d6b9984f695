import { View } from 'react-native';
import { Button } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import type { Approval, WeekReply } from '../EmployeeTimeService';
import { EmployeeTimeService } from '../EmployeeTimeService';

type Props = { employeeId: number; firstDay: string; week: WeekReply };

/** Moves a week through its approval: handed in, taken back, approved, no longer approved. */
export function ApprovalButtons({ employeeId, firstDay, week: { data, permissions } }: Props) {
  const actions = strings.timeEntryApproveActions;
  const results = strings.timeEntryApproveResults;
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const { submit, isBusy } = useSubmit();
  // The second of two quick taps would take back what the first has done: the buttons change places.
  const change = useTap((approval: Approval, success: string) =>
    submit(() => EmployeeTimeService.changeApproval(approval, employeeId, firstDay), { success }),
  );
  if (!permissions?.isEnableTimeTrackingApprovalProcess) return null;

  const status = data.weeklyTimeSheetStatus;
  const isPending = status === 'PendingReview';
  const button = (approval: Approval, title: string, success: string, color?: string) => (
    <Button
      mode={color ? 'contained' : 'outlined'}
      buttonColor={color}
      textColor={color ? 'white' : Colors.governorBay}
      uppercase={false}
      disabled={isBusy}
      labelStyle={{ fontSize: 16 }}
      onPress={() => change(approval, success)}
    >
      {title}
    </Button>
  );
  return (
    <View style={{ gap: 10, margin: 10 }}>
      {status === 'UnSubmitted' &&
        button('submit', actions.sendWeekForApproval, results.weekSubmitted, Colors.mountainMeadow)}
      {isPending &&
        data.isAllowEmployeeRevokeTimeTrackingEntry &&
        button('unsubmit', actions.unsubmitTheWeek, results.weekUnsubmitted)}
      {isPending &&
        isManager &&
        button('approve', actions.approveWeek, results.weekApproved, Colors.governorBay)}
      {status === 'Approved' &&
        isManager &&
        button('cancelApproval', actions.cancelWeekApproval, results.weekUnapproved)}
    </View>
  );
}
