export default {
  title: 'Billet archivé',
};
