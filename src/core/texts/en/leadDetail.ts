/**
 * Labels a lead's page in two groups, one for contact data, message, notes and status, the other
 * for the space wanted. The key clientAddress is shown as 'IP address', not a postal address. The
 * notes card tells staff that the lead cannot see the note.
 */
export default {
  'desire-city': 'Desired city/neighborhood',
  informations: {
    generalInfo: {
      cardTitle: 'General',
      firstName: 'First name',
      lastName: 'Last name',
      email: 'E-mail',
      phone: 'Phone',
      listingSource: 'Source',
      createdBy: 'Created by',
      clientAddress: 'IP address',
    },
    messageCard: {
      title: 'Message',
    },
    notesCard: {
      hidden: 'This note is not visible to the lead.',
      title: 'Internal notes',
    },
    statusCard: {
      title: 'Status',
    },
  },
  spaceDetails: {
    amenitiesCardTitle: 'Amenities & utilities',
    title: 'Space Details',
    buildingName: 'Building name',
    buildingAddress: 'Building address',
    unitName: 'Unit name',
    unitType: 'Unit type',
    unitSubType: 'Unit sub-type',
  },
  title: "Lead's Details",
};
