export default {
  title: 'Stationnement',
  name: 'Stationnement',
  parkingCode: 'Code du stationnement',
};
