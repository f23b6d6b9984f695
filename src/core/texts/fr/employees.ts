export default {
  row: {
    active: 'Actif',
    buildings: 'Immeubles',
    email: 'Courriel',
    inactive: 'Inactif',
    jobTitle: 'Titre du poste',
    mobileNumber: 'Téléphone mobile',
    projects: 'Projets',
    status: 'Statut',
  },
  title: 'Employés',
  filter: {
    isActive: 'Actif',
    buildings: 'Immeubles',
    jobTitle: 'Titre du poste',
    mobileNumber: 'Numéro de cellulaire',
    projects: 'Projets',
    numberOfProjects: 'Projets',
    tags: 'Mots-clés',
    roleName: 'Rôle',
    email: 'Courriel',
  },
};
