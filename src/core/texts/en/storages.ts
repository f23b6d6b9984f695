/**
 * Labels storage with the same three keys as parking uses.
 */
export default {
  title: 'Storage',
  name: 'Storage',
  storageCode: 'Storage code',
};
