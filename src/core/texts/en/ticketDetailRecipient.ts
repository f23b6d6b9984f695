/**
 * Labels ticket recipients, with employees and tenants captioned separately.
 */
export default {
  row: {
    add: 'Add',
    addEmployee: 'Add Employees',
    addTenant: 'Add Tenants',
    remove: 'Remove',
  },
  title: 'Ticket Recipients',
  titleForEmployees: 'Employees',
  titleForTenants: 'Tenants',
};
