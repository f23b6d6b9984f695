export default {
  approved: 'Semaine approuvée',
  pendingApproval: 'À approuver',
  pendingReview: 'À approuver',
  unSubmitted: 'Semaine non soumise',
};
