export default {
  reportBtn: {
    talkWithTeam: 'Discuter avec votre équipe',
    talkWithTenants: 'Discuter avec les locataires',
  },
  row: {
    addEmployee: 'Choisir les employés',
    addEmployeeStepTitle: 'Assigner des employés',
    addTenants: 'Choisir les locataires',
    addTenantsStepTitle: 'Sélectionner les destinataires',
    emergency: 'Urgence',
    floor: 'Étage ',
    markAsEmergency: 'Marquer comme urgence',
    next: 'Suivant',
    notifyRecipients: 'Aviser les destinataires immédiatement',
    previous: 'Précédent',
    recipientsNeeded: 'Au moins un destinataire doit être ajouté.',
    save: 'Sauvegarder',
  },
  title: 'Créer un billet',
};
