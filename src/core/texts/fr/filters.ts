export default {
  after: 'Après le',
  before: 'Avant le',
  date: 'Date',
  exactDate: 'Date exacte',
  from: 'De',
  lessThan: 'Inférieur à',
  moreThan: 'Supérieur à',
  rangeDate: 'Intervalle',
  to: 'à',
};
