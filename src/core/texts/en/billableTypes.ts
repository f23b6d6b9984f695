export default {
  'billableType-BillableToCondoAssociation': 'Billable to condo association',
  'billableType-BillableToCondoOwner': 'Billable to condo owner',
  'billableType-BillableToOwner': 'Billable to owner',
  'billableType-NonBillable': 'Non-billable',
  'billableType-BillableToOccupant': 'Billable to occupant',
};
