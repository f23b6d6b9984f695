/**
 * Labels policy counts by state. The 60 and 80 day windows are plain text here, so they must agree
 * with whatever selects the policies being counted.
 */
export default {
  insuranceUnits: 'Units',
  policyTitle: 'Policies',
  activeRenterPolicies: 'Active renter policies',
  activeOwnerPolicies: 'Active owner policies',
  pendingReviewManualPoliciesCount: 'Pending verification',
  cancelledPolicy: 'Cancelled policies (last 60 days)',
  expiredPolicy: 'Expired policies (last 60 days)',
  policyEnding: 'Policies ending soon (80 days)',
};
