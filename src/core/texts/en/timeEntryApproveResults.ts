/**
 * Reports the outcome of weekly timesheet actions; hoursWaiting asks the user to submit after
 * pending hours are sent.
 */
export default {
  hoursWaiting: 'Some hours still wait for the connection. Submit the week once they are sent.',
  weekApproved: 'Week approved',
  weekSubmitted: 'Week submitted',
  weekUnapproved: 'Week unapproved.',
  weekUnsubmitted: 'Week unsubmitted',
};
