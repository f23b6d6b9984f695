export default {
  'billableType-BillableToCondoAssociation': 'Facturable à la copropriété',
  'billableType-BillableToCondoOwner': 'Facturable au copropriétaire',
  'billableType-BillableToOwner': 'Facturable au propriétaire',
  'billableType-NonBillable': 'Non facturable',
  'billableType-BillableToOccupant': "Facturable à l'occupant",
};
