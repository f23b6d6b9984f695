export default {
  cancel: 'Annuler',
  confirm: 'Confirmer',
  deSelectAll: 'Tout désélectionner',
  selectAll: 'Tout sélectionner',
};
