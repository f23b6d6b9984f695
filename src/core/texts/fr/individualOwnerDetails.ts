export default {
  informations: {
    phoneExtension: 'poste',
    title: 'Information',
    fullTitle: 'Renseignements sur le propriétaire',
    firstName: 'Prénom',
    lastName: 'Nom',
    language: 'Langue',
    stakeholderAddress: 'Adresse',
    additionalAddress: 'Adresse supplémentaire',
    phoneNumber: 'Numéro de téléphone',
    mobileNumber: 'Téléphone mobile',
    faxNumber: 'Télécopieur',
    email: 'Courriel',
    coOwners: 'Copropriétaires',
  },
  title: 'Propriétaire individuel n°',
  properties: {
    title: 'Propriétés',
    type: 'Type',
    address: 'Adresse',
  },
  companyShare: {
    title: "Parts d'entreprise",
  },
};
