export default {
  download: 'Download',
};
