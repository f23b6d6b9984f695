export default {
  ConfirmedOrPending: 'Confirmed or Pending',
  Converted: 'Converted',
  InProgressOrUpcoming: 'In Progress or Upcoming',
  NotConverted: 'Not Converted',
  Pending: 'Pending',
  all: 'All',
  custom: 'Custom',
  date: {
    day: 'Day',
    last120Days: 'Last 120 days',
    last180Days: 'Last 180 days',
    last30Days: 'Last 30 days',
    last90Days: 'Last 90 days',
    month: 'Month',
    week: 'Week',
  },
};
