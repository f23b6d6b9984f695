/**
 * Pairs each weekly timesheet action with its reverse: approve and submit.
 */
export default {
  approveWeek: 'Approve week',
  cancelWeekApproval: 'Cancel week approvals',
  sendWeekForApproval: 'Submit week for approval',
  unsubmitTheWeek: 'Unsubmit the week',
};
