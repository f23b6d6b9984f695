/**
 * Labels document states for display, keyed by state name such as Inprogress.
 */
export default {
  documentStatus: {
    Inprogress: 'In progress',
    Draft: 'Draft',
    Cancelled: 'Cancelled',
    Completed: 'Completed',
  },
};
