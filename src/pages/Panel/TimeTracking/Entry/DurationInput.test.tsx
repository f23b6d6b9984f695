import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PaperProvider } from 'react-native-paper';
import { DurationInput } from './DurationInput';

function Form() {
  const [minutes, setMinutes] = useState(0);
  return <DurationInput minutes={minutes} onChange={setMinutes} disabled={false} />;
}

test('steps show while the field is being typed in, and what is typed next begins anew', async () => {
  render(<Form />, { wrapper: PaperProvider });
  // The icons.
  await act(async () => {});
  const field = () => screen.getByLabelText('Hours');
  const type = (digits: string) => {
    for (const digit of digits) fireEvent.changeText(field(), field().props.value + digit);
  };
  const shown = () => field().props.value || field().props.placeholder;
  const shownAfter = (step: string) => {
    fireEvent.press(screen.getByLabelText(`${step} min`));
    return shown();
  };
  fireEvent(field(), 'focus');
  type('100');
  expect(['+15', '+15', '-15'].map(shownAfter)).toEqual(['1:15', '1:30', '1:15']);
  type('200');
  expect(shown()).toBe('2:00');
});
