import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { MovingAddressForm } from './MovingAddressForm';

test('a unit whose address the server does not know is asked for one', () => {
  const confirm = jest.fn();
  render(<MovingAddressForm start={{}} onConfirm={confirm} />, { wrapper: PaperProvider });
  fireEvent.changeText(screen.getByPlaceholderText('Unit'), '12');
  fireEvent.changeText(screen.getByPlaceholderText('Floor'), '3');
  fireEvent.press(screen.getByText('Confirm'));
  screen.getByText('Field is required');
  expect(confirm).not.toHaveBeenCalled();
});
