export default {
  download: 'Download',
  of: 'of',
};
