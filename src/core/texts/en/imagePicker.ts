/**
 * Captions three image sources: the library, the camera and the last picture.
 */
export default {
  chooseFromLibrary: 'Choose from Library...',
  takePhoto: 'Take Photo...',
  useLast: 'Use Last Picture',
};
