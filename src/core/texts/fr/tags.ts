export default {
  createTag: 'Créer un mot-clé',
  tags: 'Mots-clés',
};
