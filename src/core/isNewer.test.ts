import { isNewer } from './isNewer';

test.each([
  ['1.10.0', '1.9.3', true],
  ['1.9.3', '1.10.0', false],
  ['2', '1.9', true],
  ['1.0', '1.0.0', false],
  ['1.0.1', '1.0', true],
])('version %s is newer than %s: %s', (version, than, expected) => {
  expect(isNewer(version, than)).toBe(expected);
});
