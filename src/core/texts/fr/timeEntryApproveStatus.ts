export default {
  approved: 'Semaine approuvée',
  pendingApproval: "En attente d'approbation",
  pendingReview: "En attente d'approbation",
  unSubmitted: 'Semaine non soumise',
};
