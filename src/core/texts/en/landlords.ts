/**
 * Gives the heading for landlords, nested under title like other sections.
 */
export default {
  title: 'Landlords',
};
