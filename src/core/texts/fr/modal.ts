export default {
  Submit: 'Soumettre',
  and: 'et',
  andOthers: 'et {0} autres',
  back: 'Retour',
  cancel: 'Annuler',
  clearAll: 'Tout effacer',
  done: 'Confirmer',
  ok: 'OK',
  save: 'Sauvegarder',
};
