export default {
  title: 'Propriétaires',
};
