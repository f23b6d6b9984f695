export default {
  ConfirmedOrPending: 'Confirmé ou en attente',
  Converted: 'Converti',
  NotConverted: 'Non converti',
  Pending: 'En attente',
  all: 'Tous',
  custom: 'Personnalisé',
  date: {
    day: 'JOUR',
    last120Days: '120 derniers jours',
    last180Days: 'LAST_180_DAYS',
    last30Days: '30 derniers jours',
    last90Days: 'LAST_90_DAYS',
    month: 'MOIS',
    week: 'SEMAINE',
  },
};
