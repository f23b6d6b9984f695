export default {
  chooseFromLibrary: 'Choose from Library...',
  takePhoto: 'Take Photo...',
};
