import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GooglePlaceAutoComplete } from './GooglePlaceAutoComplete';

jest.mock('#/platform/places', () => ({ searchPlaces: async () => [] }));
jest.useFakeTimers();

function Form() {
  const [address, setAddress] = useState('12 Elm Street');
  return <GooglePlaceAutoComplete label="Address" value={address} onChoose={setAddress} />;
}

test('an address emptied with the keyboard is gone; half a new one is not taken', () => {
  render(<Form />);
  const field = () => screen.getByLabelText('Address');
  const leave = () => {
    fireEvent(field(), 'blur');
    act(() => jest.runAllTimers());
  };
  fireEvent.changeText(field(), '12 El');
  leave();
  expect(field().props.value).toBe('12 Elm Street');

  fireEvent.changeText(field(), '');
  leave();
  expect(field().props.value).toBe('');
});
