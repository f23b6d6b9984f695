/**
 * Gives the archived ticket heading, under a key that says past.
 */
export default {
  title: 'Archived ticket',
};
