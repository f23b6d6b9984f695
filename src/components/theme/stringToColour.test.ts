import { stringToColour } from './stringToColour';

test.each([
  ['', '#000000'],
  ['abc', '#627801'],
  ['Zoé Tremblay-Côté', '#bf1c82'],
])('%j has the colour %j', (text, colour) => {
  expect(stringToColour(text)).toEqual(colour);
});
