export default {
  policyTitle: 'Polices',
  activeRenterPolicies: 'Polices de locataires actives',
  activeOwnerPolicies: 'Polices de propriétaires actives',
  pendingReviewManualPoliciesCount: 'En attente de vérification',
  cancelledPolicy: 'Polices annulées',
  expiredPolicy: 'Polices expirées',
  policyEnding: 'Polices qui se terminent bientôt',
};
