export default {
  'desire-city': 'Ville/quartier souhaité',
  informations: {
    generalInfo: {
      cardTitle: 'Général',
      firstName: 'Prénom',
      lastName: 'Nom',
      email: 'Courriel',
      phone: 'Téléphone',
      listingSource: 'Source',
      createdBy: 'Créé par',
      clientAddress: 'Adresse IP',
    },
    messageCard: {
      title: 'Message',
    },
    notesCard: {
      hidden: "Cette note n'est pas visible par le prospect.",
      title: 'Notes internes',
    },
    statusCard: {
      title: 'Statut',
    },
  },
  spaceDetails: {
    amenitiesCardTitle: 'Commodités et services publics',
    title: "Détails de l'espace",
    buildingName: "Nom de l'immeuble",
    buildingAddress: "Adresse de l'immeuble",
    unitName: "Nom de l'unité",
    unitType: "Type d'unité",
    unitSubType: "Sous-type d'unité",
  },
  title: 'Détails du prospect',
};
