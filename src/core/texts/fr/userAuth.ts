export default {
  roles: {
    employee: 'Employé',
    internalEmployee: 'Employé interne',
    tenant: 'Locataire',
  },
};
