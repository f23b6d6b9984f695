import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntegerInput } from './IntegerInput';

function Guests() {
  const [count, setCount] = useState(5);
  return <IntegerInput label="Guests" value={count} maxValue={2} onChange={setCount} />;
}

test('a count above a maximum that was lowered since can be taken down, never up', () => {
  render(<Guests />);
  const countAfter = (sign: string) => {
    fireEvent.press(screen.getByLabelText(`Guests ${sign}1`));
    return screen.getByLabelText('Guests').props.value;
  };
  expect(['+', '-', '-', '-', '+'].map(countAfter)).toEqual(['5', '4', '3', '2', '2']);
});
