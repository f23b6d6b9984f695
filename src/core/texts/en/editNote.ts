/**
 * Words the note editor, including the conflict case where a note changed meanwhile and can be
 * replaced.
 */
export default {
  changedMeanwhile: 'Somebody has changed this note meanwhile',
  noteUpdated: 'Note updated',
  notReplaced: 'Not saved',
  replace: 'Replace it',
  title: 'Edit a note',
};
