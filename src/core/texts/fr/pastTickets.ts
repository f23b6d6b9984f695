export default {
  title: 'Billets archivés',
};
