import { Colors } from '#/components/theme/Colors';
import { timeToStart } from './timeToStart';

const { red, green, grey } = Colors;

test.each([
  [-121, null],
  [-120, { text: '2 hours ago', color: red }],
  [-90, { text: '1 hour and 30 mins ago', color: red }],
  [-45, { text: '45 mins ago', color: red }],
  [0, { text: 'Now', color: red }],
  [45, { text: 'in 45 mins', color: red }],
  [90, { text: 'in 1 hour and 30 mins', color: red }],
  [150, { text: 'in 2 hours', color: green }],
  [1570, { text: 'in 1 day and 2 hours', color: green }],
  [2880, { text: 'in 2 days', color: grey }],
])('a visit %i minutes ahead', (minutes, told) => expect(timeToStart(minutes)).toEqual(told));
