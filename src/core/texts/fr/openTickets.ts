export default {
  list: 'Billets',
  title: 'Billets ouverts',
};
