/**
 * Captions a selection list, including bulk select and unselect.
 */
export default {
  cancel: 'Cancel',
  confirm: 'Confirm',
  deSelectAll: 'Unselect All',
  selectAll: 'Select All',
};
