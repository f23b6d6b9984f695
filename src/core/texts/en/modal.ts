/**
 * Captions dialog buttons; andOthers takes a count at {0}, giving 'and 3 others'.
 */
export default {
  Submit: 'Submit',
  and: 'and',
  andOthers: 'and {0} others',
  back: 'Back',
  cancel: 'Cancel',
  clearAll: 'Clear all',
  done: 'Done',
  ok: 'OK',
  save: 'Save',
};
