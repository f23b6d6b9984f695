export default {
  weekApproved: 'Semaine approuvée',
  weekSubmitted: 'Semaine soumise',
  weekUnapproved: 'Approbation de la semaine annulée.',
  weekUnsubmitted: 'Soumission de la semaine annulée',
};
