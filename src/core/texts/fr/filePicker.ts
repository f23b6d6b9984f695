export default {
  cancel: 'Annuler',
  document: 'Document',
  image: 'Image/Vidéo',
  imageNoVide: 'Image',
  title: 'Ajouter un fichier',
};
