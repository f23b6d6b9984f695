/**
 * Titles the resident perks list, detail and dashboard separately, so each can be capitalised on
 * its own.
 */
export default {
  listTitle: 'Resident perks',
  perkDetailTitle: 'Resident perk detail',
  dashboardTitle: 'Resident Perks',
  perksContent: 'Benefit from offers and discounts available only to residents like you!',
  viewPerks: 'View perks!',
  learnMore: 'Learn more',
};
