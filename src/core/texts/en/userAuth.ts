/**
 * Labels account roles, telling employees from internal employees.
 */
export default {
  roles: {
    employee: 'Employee',
    internalEmployee: 'Internal Employee',
    tenant: 'Tenant',
  },
};
