export default {
  listTitle: 'Avantages aux résidents',
  perkDetailTitle: 'Détails des avantages aux résidents',
  dashboardTitle: 'Avantages aux résidents',
  perksContent: 'Profitez des offres et des rabais disponibles uniquement pour les résidents comme vous !',
  viewPerks: 'Voir les avantages!',
  learnMore: 'En savoir plus',
};
