/**
 * Labels policy counts by state, with no day window in the wording, unlike the employee list.
 */
export default {
  policyTitle: 'Policies',
  activeRenterPolicies: 'Active renter policies',
  activeOwnerPolicies: 'Active owner policies',
  pendingReviewManualPoliciesCount: 'Pending verification',
  cancelledPolicy: 'Cancelled policies',
  expiredPolicy: 'Expired policies',
  policyEnding: 'Policies ending soon',
};
