import { missingParts, withProvinceCode } from './address';

const whole = { streetNumber: '12', city: 'Laval', province: 'Québec', zipCode: 'H7A 1A1' };

test.each([
  [null, []],
  [{}, []],
  [whole, []],
  [{ ...whole, zipCode: '' }, ['zipCode']],
  [{ ...whole, province: 'Quebeck' }, ['province']],
  [{ ...whole, province: 'Elsewhere', provinceCode: 'QC' }, []],
  [{ addressLocation: 'Laval' }, ['streetNumber', 'city', 'province', 'zipCode']],
])('%j lacks %j', (address, parts) => expect(missingParts(address)).toEqual(parts));

test.each([
  ['Québec', 'QC'],
  [' new brunswick ', 'NB'],
  ['Nouvelle-Écosse', 'NS'],
  ['on', 'ON'],
  ['Elsewhere', undefined],
])('the code of %j is %j', (province, code) =>
  expect(withProvinceCode({ province }).provinceCode).toBe(code),
);
