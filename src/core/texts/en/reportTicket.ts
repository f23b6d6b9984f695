/**
 * Words ticket creation, with parallel labels for adding employees and tenants and for moving
 * between steps. 'Floor ' keeps its trailing space so a floor can be appended, as in 'Floor 3'.
 */
export default {
  reportBtn: {
    talkWithTeam: 'Talk with your team',
    talkWithTenants: 'Talk with tenants',
  },
  row: {
    addEmployee: 'Add/Remove Employees',
    addEmployeeStepTitle: 'Assign Employees',
    addTenants: 'Add/Remove tenants',
    addTenantsStepTitle: 'Select Recipients',
    emergency: 'Emergency',
    floor: 'Floor ',
    markAsEmergency: 'Mark as an emergency',
    next: 'Next',
    notifyRecipients: 'Notify recipients immediately',
    previous: 'Previous',
    recipientsNeeded: 'At least one recipient should be added.',
    save: 'Save',
  },
  title: 'Create Ticket',
};
