import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PaperProvider } from 'react-native-paper';
import PhoneField from './PhoneField';
import { PhoneNumberInput } from './PhoneNumberInput';

const onChange = jest.fn();
const field = (value: string) => (
  <PaperProvider>
    <PhoneField placeholder="Phone" value={value} onChangeFormattedText={onChange} />
  </PaperProvider>
);

test.each([
  ['', 'CA +1', ''],
  ['+15145551000', 'CA +1', '(514) 555-1000'],
  ['+12125551000', 'US +1', '(212) 555-1000'],
  ['+442071838750', 'GB +44', '2071838750'],
  ['5145551000', 'CA +1', '(514) 555-1000'],
  ['1-514-555-1000', 'CA +1', '(514) 555-1000'],
  ['+3', 'CA +1', '+3'],
])('%j is a number of %s and reads %j', (value, country, text) => {
  render(field(value));
  expect(screen.getByLabelText(country)).toBeTruthy();
  expect(screen.getByLabelText('Phone').props.value).toBe(text);
});

test('what was typed survives a change of country; a pasted number brings its own', () => {
  render(field('+15145551000'));
  fireEvent.press(screen.getByLabelText('CA +1'));
  fireEvent.changeText(screen.getByLabelText('Search'), 'Belgium');
  fireEvent.press(screen.getByText(/Belgium/));
  expect(onChange).toHaveBeenLastCalledWith('+325145551000');

  fireEvent.changeText(screen.getByLabelText('Phone'), '+44 20 7183 8750');
  expect(onChange).toHaveBeenLastCalledWith('+442071838750');
});

test.each([
  ['PhoneField', PhoneField],
  ['PhoneNumberInput', PhoneNumberInput],
])('%s takes a number from abroad, whatever was copied before its "+"', (_, Input: any) => {
  const report = { onChangeFormattedText: onChange, onValueChange: onChange };
  render(<Input placeholder="Phone" value="" {...report} />, { wrapper: PaperProvider });
  for (const text of ['\u202a+33 6 12 34 56 78\u202c', '(+33) 6 12 34 56 78']) {
    fireEvent.changeText(screen.getByLabelText('Phone'), text);
    expect(onChange).toHaveBeenLastCalledWith('+33612345678');
  }
});

function Form() {
  const [phone, setPhone] = useState('');
  return <PhoneField placeholder="Phone" value={phone} onChangeFormattedText={setPhone} />;
}

test('a "+" that was typed by mistake can be deleted; a number from abroad keeps its country however it is typed', () => {
  render(<Form />, { wrapper: PaperProvider });
  const field = () => screen.getByLabelText('Phone');
  fireEvent.changeText(field(), '+');
  fireEvent.changeText(field(), '');
  expect(field().props.value).toBe('');
  for (const sign of '+44 (20) 7183-8750') fireEvent.changeText(field(), field().props.value + sign);
  expect(field().props.value).toBe('2071838750');
  screen.getByLabelText('GB +44');
});
