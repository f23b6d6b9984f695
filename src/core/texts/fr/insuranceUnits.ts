export default {
  filters: {
    activeRentalPoliciesCount: 'Polices de locataires actives',
    hasVerifiedActiveRental: 'Polices de locataires actives vérifiées',
    rentalInsuranceStatus: "Statut d'assurance locataire",
    buildingName: "Nom de l'immeuble",
    unitName: "Nom de l'unité",
  },
  row: {
    buildingName: "Nom de l'immeuble",
    activeRentalPoliciesCount: 'Polices de locataires actives',
    rentalInsuranceStatus: "Statut d'assurance locataire",
    hasVerifiedActiveRental: 'Polices de locataires actives vérifiées',
  },
  boardTitle: 'Unités assurées (assurance locataire)',
  insured: 'Assuré',
  vacant: 'Vacant',
};
