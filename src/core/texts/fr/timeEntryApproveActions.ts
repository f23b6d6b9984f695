export default {
  approveWeek: 'Approuver la semaine',
  cancelWeekApproval: 'Annuler les approbations de la semaine',
  sendWeekForApproval: 'Soumettre la semaine pour approbation',
  unsubmitTheWeek: 'Annuler la soumission de la semaine',
};
