export default {
  title: 'Rangement',
  name: 'Rangement',
  storageCode: 'Code du rangement',
};
