import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressForm } from './AddressForm';

jest.mock('#/platform/places', () => ({
  searchPlaces: async () => [{ id: '1', description: '12 Elm Street, Laval' }],
  getPlaceDetails: async () => ({
    address_components: [
      { types: ['street_number'], long_name: '12' },
      { types: ['locality'], long_name: 'Laval' },
      { types: ['postal_code'], long_name: 'H7A 1A1' },
    ],
    geometry: { location: { lat: 45.6, lng: -73.7 } },
  }),
}));

test('where the search names no province, the typed one counts', async () => {
  const confirm = jest.fn();
  render(<AddressForm provinceCode="QC" onConfirm={confirm} onBack={() => {}} />);
  fireEvent.changeText(screen.getByPlaceholderText('Search places'), '12 Elm');
  fireEvent.press(await screen.findByText('12 Elm Street, Laval'));
  const province = await screen.findByPlaceholderText('Province');
  fireEvent.press(screen.getByText('Confirm'));
  screen.getByText('Field is required');

  fireEvent.changeText(province, 'Ontario');
  fireEvent.press(screen.getByText('Confirm'));
  expect(confirm).not.toHaveBeenCalled();

  fireEvent.changeText(province, 'Québec');
  fireEvent.press(screen.getByText('Confirm'));
  expect(confirm).toHaveBeenCalledWith(expect.objectContaining({ streetNumber: '12', provinceCode: 'QC' }));
});
