export default {
  filters: {
    billStatus: 'Bill status',
    billSubStatus: 'Sub status',
    billableType: 'Billing type',
    billingDate: 'Billing date',
    buildingName: 'Building',
    dueDate: 'Due date',
    payeeName: 'Paid to',
    projectName: 'Project',
    tags: 'Tags',
    totalAmount: 'Total amount',
  },
};
