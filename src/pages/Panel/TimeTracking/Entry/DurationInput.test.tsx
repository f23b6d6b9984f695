import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PaperProvider } from 'react-native-paper';
import { DurationInput } from './DurationInput';

function Form() {
  const [minutes, setMinutes] = useState(0);
  return <DurationInput minutes={minutes} onChange={setMinutes} disabled={false} />;
}

test('steps show while the field is being typed in', async () => {
  render(<Form />, { wrapper: PaperProvider });
  // The icons.
  await act(async () => {});
  const field = () => screen.getByLabelText('Hours');
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), '100');
  const shownAfter = (step: string) => {
    fireEvent.press(screen.getByLabelText(`${step} min`));
    return field().props.value;
  };
  expect(['+15', '+15', '-15'].map(shownAfter)).toEqual(['1:15', '1:30', '1:15']);
});
