/**
 * Captions a file chooser, with separate image labels with and without video.
 */
export default {
  cancel: 'Cancel',
  document: 'Document',
  image: 'Image/Video',
  imageNoVide: 'Image',
  title: 'Add a File',
};
