export default {
  hoursWaiting:
    "Des heures attendent encore la connexion. Soumettez la semaine une fois qu'elles sont envoyées.",
  weekApproved: 'Semaine approuvée',
  weekSubmitted: 'Semaine soumise',
  weekUnapproved: 'Approbation de la semaine annulée.',
  weekUnsubmitted: 'Soumission de la semaine annulée',
};
