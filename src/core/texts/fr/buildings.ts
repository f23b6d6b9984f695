/**
 * Words the building list, ownership types and weekly schedules in French. The row group includes
 * unknownCity, unknownProvince and unknownCountry as texts for absent location parts; their
 * adjectives agree with the noun, hence 'inconnue' but 'inconnu' for Pays.
 */
export default {
  title: 'Immeubles',
  filter: {
    name: 'Immeuble',
    country: 'Pays',
    province: 'Province',
    city: 'Ville',
    buildings: 'Immeubles',
    buildingOwnershipType: 'Type de propriété',
    ownerName: 'Propriétaire',
    tags: 'Mots-clés',
  },
  buildingType: {
    association: 'Syndicat de copropriété',
    company: 'Entreprise propriétaire',
    owner: 'Propriétaire individuel',
  },
  row: {
    ownershipType: 'Type de propriété',
    unknownCity: 'Ville inconnue',
    unknownProvince: 'Province inconnue',
    unknownCountry: 'Pays inconnu',
  },
  schedule: {
    title: "Horaires de l'immeuble",
    garbageDays: 'Collecte des ordures',
    recyclingDays: 'Collecte du recyclage',
    swimmingPoolDays: 'Horaire de la piscine',
    gymDays: "Horaire de la salle d'entraînement",
  },
};
