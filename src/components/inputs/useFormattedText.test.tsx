import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PaperProvider } from 'react-native-paper';
import { MoneyInputWithDollarSign } from '#/components/numbers/MoneyInputWithDollarSign';
import { MoneyIntegerInput } from '#/components/numbers/MoneyIntegerInput';
import PhoneField from './PhoneField';
import { PhoneNumberInput } from './PhoneNumberInput';

const onReport = jest.fn();

function Form({ Input, first }: { Input: any; first: any }) {
  const [value, setValue] = useState(first);
  const report = (newest: any) => {
    setValue(newest);
    onReport(newest);
  };
  return <Input placeholder="Field" value={value} onValueChange={report} onChangeFormattedText={report} />;
}

const field = () => screen.getByLabelText('Field');

/** "<" deletes. The cursor goes to the end of a text that isn't the typed one, as in browsers. */
function type(keys: string, cursor: number) {
  let at = cursor;
  for (const key of keys) {
    const text: string = field().props.value;
    const before = key === '<' ? text.slice(0, at - 1) : text.slice(0, at) + key;
    const typed = before + text.slice(at);
    const selection = { start: before.length, end: before.length };
    fireEvent(field(), 'change', { nativeEvent: { text: typed, selection } });
    fireEvent.changeText(field(), typed);
    const shown = field().props.value;
    at = shown === typed ? before.length : shown.length;
  }
}

test.each([
  ['a phone number', PhoneField, '+15145551000', '(514) 555|-1000', '<6', '+15145561000', '(514) 556-1000'],
  [
    'one digit too many',
    PhoneField,
    '+15145551000',
    '(514) 555|-1000',
    '6<',
    '+15145551000',
    '(514) 555-1000',
  ],
  ['the end of a number', PhoneField, '+1514555', '(514) 555|', '10', '+151455510', '(514) 555-10'],
  [
    'an area code',
    PhoneNumberInput,
    '+15145551000',
    '+1 (514) |555-1000',
    '<<<8',
    '+15185551000',
    '+1 (518) 555-1000',
  ],
  [
    'a calling code that none replaces',
    PhoneNumberInput,
    '+15145551000',
    '+1| (514) 555-1000',
    '<',
    '+15145551000',
    '+1 (514) 555-1000',
  ],
  ['a number from abroad', PhoneNumberInput, '', '|', '+442071838750', '+442071838750', '+442071838750'],
  ['an amount', MoneyIntegerInput, 1_500_000, '1,5|00,000', '<75', 17_500_000, '17,500,000'],
  ['its first digit', MoneyIntegerInput, 1_000_000, '1|,000,000', '<2', 2_000_000, '2,000,000'],
  ['before the sign', MoneyInputWithDollarSign, '500', '|$500', '12', '12500.00', '$12500.00'],
])('%s is typed and corrected where the cursor stands', (_, Input, first, place, keys, reported, shown) => {
  render(<Form Input={Input} first={first} />, { wrapper: PaperProvider });
  expect(field().props.value).toBe(place.replace('|', ''));
  type(keys, place.indexOf('|'));
  expect(onReport).toHaveBeenLastCalledWith(reported);

  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(shown);
});
