/**
 * Separates the short list caption from the full open tickets heading.
 */
export default {
  list: 'Tickets',
  title: 'Open tickets',
};
