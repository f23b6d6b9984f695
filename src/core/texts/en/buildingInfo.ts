export default {
  title: 'Building informations',
};
