/**
 * Captions the French expense bill filters. billingDate and dueDate are separate filters, so their
 * labels must stay distinguishable.
 */
export default {
  filters: {
    billStatus: 'Statut de la facture',
    billSubStatus: 'Sous-statut',
    billableType: 'Type de facturation',
    billingDate: 'Date de facturation',
    buildingName: 'Immeuble',
    dueDate: "Date d'échéance",
    payeeName: 'Payé à',
    projectName: 'Projet',
    tags: 'Mots-clés',
    totalAmount: 'Montant total',
  },
};
