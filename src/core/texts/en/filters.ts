/**
 * Words date and amount comparisons; the lowercase 'to' suits joining two bounds.
 */
export default {
  after: 'After',
  before: 'Before',
  date: 'Date',
  exactDate: 'Exact date',
  from: 'From',
  lessThan: 'Less than',
  moreThan: 'More than',
  rangeDate: 'Range',
  to: 'to',
};
