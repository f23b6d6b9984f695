import { strings } from '#/core/texts/strings';
import { cleanNumber, cleanPercentage, maskPhone, normalizeAmount, phoneDigits } from './inputRules';

test.each([
  ['12.5', '12.50'],
  ['-3', '-3.00'],
  ['.5', '0.50'],
  ['-.5', '-0.50'],
  ['12.', '12.00'],
  ['12,5', '12.50'],
  ['0,125', '0.13'],
  ['1,234', '1234.00'],
  ['1,234,567.50', '1234567.50'],
  ['1.234,50', '1234.50'],
  ['1 234,50', '1234.50'],
  ['$ 12 CAD', '12.00'],
  ['1-2', '12.00'],
  ['', '0'],
  ['abc', '0'],
  ['-.', '0'],
])('the amount %j is reported as %j', (text, amount) => {
  expect(normalizeAmount(text)).toBe(amount);
});

test.each([
  ['', ''],
  ['12', '12'],
  ['12,', '12.'],
  ['12.5%', '12.5'],
  ['-5', '5'],
  ['12.345', null],
  ['.5', null],
  ['1.2.3', null],
  ['abc', null],
])('the percentage %j becomes %j', (text, clean) => {
  expect(cleanPercentage(text)).toBe(clean);
});

test.each([
  ['', ''],
  ['1.5', '1.5'],
  ['-2', '-2'],
  ['1,', '1.'],
  ['1,5', '1.5'],
  ['1,500', '1500'],
  ['-1,500,000.5', '-1500000.5'],
  ['1 500,25', '1500.25'],
  ['-', null],
])('the number %j becomes %j', (text, clean) => {
  expect(cleanNumber(text)).toBe(clean);
});

test.each([
  ['1,125', '1.125'],
  ['1,200.00', '1200.00'],
  ['1,500,000', '1500000'],
])('in French the number %j becomes %j', (text, clean) => {
  strings.setLanguage('fr');
  expect(cleanNumber(text)).toBe(clean);
  strings.setLanguage('en');
});

test.each([
  ['', '', ''],
  ['5', '5', '(5'],
  ['+1 (514', '514', '(514'],
  ['+1 (514) ', '514', '(514'],
  ['+1 (514) 555', '514555', '(514) 555'],
  ['+15145550123', '5145550123', '(514) 555-0123'],
  ['1 514 555-0123', '5145550123', '(514) 555-0123'],
  ['+1 (514) 555-01234', '5145550123', '(514) 555-0123'],
  ['+1 (', '', ''],
])('the phone number %j holds %j and shows as %j', (text, digits, masked) => {
  expect(phoneDigits(text)).toBe(digits);
  expect(maskPhone(digits)).toBe(masked);
});
