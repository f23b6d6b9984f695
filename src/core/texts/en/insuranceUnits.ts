/**
 * Captions a board of insured units, its filters and its rows. Filters and rows repeat several key
 * names in separate groups, so changing one caption leaves the other as it was.
 */
export default {
  filters: {
    activeRentalPoliciesCount: 'Active renter policies',
    hasVerifiedActiveRental: 'Verified active renter',
    rentalInsuranceStatus: 'Rental insurance status',
    buildingName: 'Building name',
    unitName: 'Unit name',
  },
  row: {
    buildingName: 'Building name',
    activeRentalPoliciesCount: 'Active renter policies',
    rentalInsuranceStatus: 'Renters insurance status',
    hasVerifiedActiveRental: 'Verified active renter',
  },
  boardTitle: 'Insured Units (Tenant insurance)',
  insured: 'Insured',
  vacant: 'Vacant',
};
