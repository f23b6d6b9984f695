import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { FilterModal } from './FilterModal';

// The sheet needs a screen to slide over.
jest.mock('#/components/dialogs/BottomModal', () => ({
  BottomModal: ({ children }: { children: unknown }) => children,
}));

test('among many options the one without a value is found, and named once it is chosen', () => {
  const city = { ...FilterProperty.state('city', 'City', 'LIST'), values: [null, 'Laval', ''] };
  render(<FilterModal isVisible filters={[city]} submit={() => {}} onClose={() => {}} />);
  fireEvent.press(screen.getByRole('button', { name: 'City' }));
  fireEvent.changeText(screen.getByPlaceholderText('Search by city'), 'non');
  expect(screen.queryByRole('checkbox', { name: 'Laval' })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox', { name: 'None' }));
  screen.getByText('1 item selected');
  screen.getByRole('button', { name: 'City: None' });
});

test('what was ticked stays when fresh options arrive, and "Back" leaves the filters open to another choice', () => {
  jest.useFakeTimers();
  const submit = jest.fn();
  const sheet = (cities: string[]) => (
    <FilterModal
      isVisible
      filters={[
        { ...FilterProperty.state('city', 'City', 'LIST'), values: cities },
        { ...FilterProperty.state('floor', 'Floor', 'LIST'), values: ['1', '2'] },
      ]}
      submit={submit}
      onClose={() => {}}
    />
  );
  render(sheet(['Laval', 'Gatineau']));
  fireEvent.press(screen.getByRole('button', { name: 'City' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Laval' }));
  screen.rerender(sheet(['Gatineau', 'Laval', 'Sorel']));
  expect(screen.getByRole('checkbox', { name: 'Sorel' })).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Laval' })).toBeChecked();

  const back = screen.getByText('Back');
  fireEvent.press(back);
  fireEvent.press(screen.getByRole('button', { name: 'Floor' }));
  fireEvent.press(screen.getByRole('checkbox', { name: '2' }));
  fireEvent.press(screen.getAllByText('Done')[0]);
  act(() => jest.runAllTimers());
  expect(submit.mock.calls[0][0].map(({ value }: FilterProperty) => value)).toEqual([['Laval'], ['2']]);
});
