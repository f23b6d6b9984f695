/**
 * Labels document states in French under the same keys as English.
 */
export default {
  documentStatus: {
    Inprogress: 'En cours',
    Draft: 'Brouillon',
    Cancelled: 'Annulé',
    Completed: 'Terminé',
  },
};
