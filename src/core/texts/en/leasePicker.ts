/**
 * Gives the lease search its heading, read through the title key.
 */
export default {
  title: 'Search Lease',
};
