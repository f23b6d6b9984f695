export default {
  row: {
    add: 'Ajouter',
    addEmployee: 'Ajouter des employés',
    addTenant: 'Ajouter des locataires',
    remove: 'Retirer',
  },
  title: 'Destinataires du billet',
  titleForEmployees: 'Employés',
  titleForTenants: 'Locataires',
};
