export default {
  title: 'Factures récurrentes',
  filters: {
    status: 'Statut',
    isShowCancelled: 'Afficher les éléments annulés',
    payor: 'Facturé à',
    payee: 'Payé à',
    billAmount: 'Montant de la facture',
    frequency: 'Fréquence',
    startDate: 'Date de début',
    endDate: 'Date de fin',
    nextDueDate: 'Prochaine échéance',
    createDay: 'Date de création',
    duration: 'Durée',
    description: 'Description',
  },
};
