import { tabPadding } from './tabPadding';

test.each([
  ['all names fit', [50, 50], 20],
  ['the edge cuts the third', [100, 100, 100], 20],
  ['it would fall between the third and the fourth', [80, 70, 70, 100], 12],
  ['all but fit', [80, 80, 63], 19],
])('tabs of a page 320 wide: %s', (_, names, padding) => {
  expect(tabPadding(names, 320)).toBe(padding);
});
