export default {
  download: 'Télécharger',
};
