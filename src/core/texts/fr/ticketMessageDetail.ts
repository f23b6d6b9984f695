export default {
  title: 'Statut de lecture du message',
};
