/**
 * Names preset filters in French. Day counts such as last30Days are wording only, so the date
 * range must be worked out by the caller.
 */
export default {
  ConfirmedOrPending: 'Confirmé ou en attente',
  Converted: 'Converti',
  InProgressOrUpcoming: 'En cours ou à venir',
  NotConverted: 'Non converti',
  Pending: 'En attente',
  all: 'Tous',
  custom: 'Personnalisé',
  date: {
    day: 'Jour',
    last120Days: '120 derniers jours',
    last180Days: '180 derniers jours',
    last30Days: '30 derniers jours',
    last90Days: '90 derniers jours',
    month: 'Mois',
    week: 'Semaine',
  },
};
