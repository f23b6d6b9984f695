/**
 * Labels weekly states; pendingApproval and pendingReview deliberately or not read alike.
 */
export default {
  approved: 'Week approved',
  pendingApproval: 'Pending review',
  pendingReview: 'Pending review',
  unSubmitted: 'Week unsubmitted',
};
