export default {
  noteUpdated: 'Note mis à jour',
  title: 'Editer une note',
};
