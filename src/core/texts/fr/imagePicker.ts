export default {
  chooseFromLibrary: 'Choisir dans la bibliothèque...',
  takePhoto: 'Prendre une photo...',
};
