export default {
  title: 'Buildings',
  filter: {
    name: 'Building',
    country: 'Country',
    province: 'Province',
    city: 'City',
    buildings: 'Buildings',
    buildingOwnershipType: 'Ownership type',
    ownerName: 'Owner',
    tags: 'Tags',
  },
  buildingType: {
    association: 'Condo association',
    company: 'Corporate owner',
    owner: 'Individual owner',
  },
  row: {
    ownershipType: 'Ownership type',
    unknownCity: 'Unknown city',
    unknownProvince: 'Unknown province',
    unknownCountry: 'Unknown country',
  },
  schedule: {
    title: 'Building schedules',
    garbageDays: 'Waste collection hours',
    recyclingDays: 'Recycling hours',
    swimmingPoolDays: 'Swimming pool hours',
    gymDays: 'Gym hours',
  },
};
