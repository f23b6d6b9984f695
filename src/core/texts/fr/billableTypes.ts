/**
 * Maps billing types to French. Keys carry the prefix 'billableType-', so NonBillable is found
 * under 'billableType-NonBillable'.
 */
export default {
  'billableType-BillableToCondoAssociation': 'Facturable au syndicat de copropriété',
  'billableType-BillableToCondoOwner': 'Facturable au copropriétaire',
  'billableType-BillableToOwner': 'Facturable au propriétaire',
  'billableType-NonBillable': 'Non facturable',
  'billableType-BillableToOccupant': "Facturable à l'occupant",
};
