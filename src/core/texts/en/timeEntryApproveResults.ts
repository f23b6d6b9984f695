export default {
  weekApproved: 'Week approved',
  weekSubmitted: 'Week submitted',
  weekUnapproved: 'Week unapproved.',
  weekUnsubmitted: 'Week unsubmitted',
};
