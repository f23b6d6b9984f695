export default {
  noteUpdated: 'Note updated',
  title: 'Edit a note',
};
