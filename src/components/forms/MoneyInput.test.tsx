import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { MoneyInput } from './MoneyInput';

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
