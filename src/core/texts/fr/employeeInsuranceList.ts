/**
 * Labels policy counts in French. The 60 and 80 day windows repeat the English wording, so a
 * changed window has to be edited in both languages.
 */
export default {
  insuranceUnits: 'Unités',
  policyTitle: 'Polices',
  activeRenterPolicies: 'Polices de locataires actives',
  activeOwnerPolicies: 'Polices de propriétaires actives',
  pendingReviewManualPoliciesCount: 'En attente de vérification',
  cancelledPolicy: 'Polices annulées (60 derniers jours)',
  expiredPolicy: 'Polices expirées (60 derniers jours)',
  policyEnding: 'Polices qui se terminent bientôt (80 jours)',
};
