export default {
  title: 'Rechercher un bail',
};
