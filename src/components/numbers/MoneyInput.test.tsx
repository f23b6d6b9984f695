import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { MoneyInput } from './MoneyInput';
import { MoneyIntegerInput } from './MoneyIntegerInput';
import { NumberInputRow } from './NumberInputRow';

const onSave = jest.fn();

function Form() {
  const [amount, setAmount] = useState<string | null>('10.00');
  return (
    <>
      <MoneyInput label="Amount" value={amount} onValueChange={setAmount} />
      <Button title="Save" onPress={() => onSave(amount)} />
      <Button title="Other charge" onPress={() => setAmount(null)} />
    </>
  );
}

const field = () => screen.getByLabelText('Amount');
const type = (text: string) => fireEvent.changeText(field(), text);

beforeEach(() => {
  onSave.mockClear();
  render(<Form />);
});

test('a press on save while typing sends the amount on screen, and the typing goes on', () => {
  type('12,5');
  fireEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenCalledWith('12.50');
  expect(field().props.value).toBe('12,5');

  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('12.50');
});

test('the field follows an amount that the form sets, also in the middle of the typing', () => {
  type('99');
  fireEvent.press(screen.getByText('Other charge'));
  expect(field().props.value).toBe('');

  fireEvent(field(), 'blur');
  fireEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenCalledWith(null);

  type('7');
  fireEvent(field(), 'blur');
  fireEvent.press(screen.getByText('Other charge'));
  expect(field().props.value).toBe('');
});

function Field({ Input, first }: { Input: typeof MoneyIntegerInput | typeof NumberInputRow; first: any }) {
  const [value, setValue] = useState(first);
  const change = (number: any) => {
    setValue(number);
    onSave(number);
  };
  return <Input label="Other" value={value} onValueChange={change} />;
}

test.each([
  [
    'thousands with a comma',
    MoneyIntegerInput,
    500,
    ['500,', '500,0', '500,00', '500,000'],
    '500,000',
    500_000,
  ],
  ['among its own commas', MoneyIntegerInput, 1000, ['1,0000', '10,00'], '1,000', 1000],
  ['cents', MoneyIntegerInput, 1000, ['1,000.', '1,000.5'], '1,000.5', 1000],
  ['an amount pasted over another', MoneyIntegerInput, 5000, ['1000000.00'], '1,000,000.00', 1_000_000],
  ['a quantity with a decimal comma', NumberInputRow, '1', ['1,', '1,5'], '1,5', '1.5'],
  ['an Arabic keyboard', NumberInputRow, '1', ['٥', '٥٬٥٠٠٫٥'], '5,500.5', '5500.5'],
  ['a quantity of thousands', NumberInputRow, '1', ['1,', '1,5', '1,50', '1,500'], '1,500', '1500'],
])('%s: the text stays and its number is reported', (_, Input, first, texts, shown, value) => {
  render(<Field Input={Input} first={first} />);
  for (const text of texts) fireEvent.changeText(screen.getByLabelText('Other'), text);
  expect(screen.getByLabelText('Other').props.value).toBe(shown);
  expect(onSave).toHaveBeenLastCalledWith(value);
});
