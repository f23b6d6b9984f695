export default {
  chooseFromLibrary: 'Choisir dans la bibliothèque...',
  takePhoto: 'Prendre une photo...',
  useLast: 'Reprendre la dernière image',
};
