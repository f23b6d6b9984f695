import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntegerInput } from './IntegerInput';

function Guests({ first, maxValue }: { first: number; maxValue: number }) {
  const [count, setCount] = useState(first);
  return <IntegerInput label="Guests" value={count} maxValue={maxValue} onChange={setCount} />;
}

test('a count above a maximum that was lowered since can be taken down, never up', () => {
  render(<Guests first={5} maxValue={2} />);
  const countAfter = (sign: string) => {
    fireEvent.press(screen.getByLabelText(`Guests ${sign}1`));
    return screen.getByLabelText('Guests').props.value;
  };
  expect(['+', '-', '-', '-', '+'].map(countAfter)).toEqual(['5', '4', '3', '2', '2']);
});

test('of more than are allowed, as many as are allowed are taken, which the field tells', () => {
  render(<Guests first={0} maxValue={12} />);
  for (const typed of ['2', '25']) fireEvent.changeText(screen.getByLabelText('Guests'), typed);
  expect(screen.getByLabelText('Guests').props.value).toBe('12');
  expect(screen.getByText('Maximum 12')).toBeTruthy();
});
