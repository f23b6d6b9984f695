import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { MultiSelectSectionListDialog } from './MultiSelectSectionListDialog';

test('who was unticked stays so when the rest of the list arrives', () => {
  const onSubmit = jest.fn();
  const [tom, priya] = [
    { id: 1, name: 'Tom' },
    { id: 2, name: 'Priya' },
  ];
  const dialog = (data: { id: number; name: string }[]) => (
    <MultiSelectSectionListDialog
      visible
      options={[{ data }]}
      initialSelectedOptionsIds={[1]}
      onSubmit={onSubmit}
      onDismiss={() => {}}
    />
  );
  render(dialog([tom]), { wrapper: PaperProvider });
  fireEvent.press(screen.getByText('Tom'));
  screen.rerender(dialog([tom, priya]));
  fireEvent.press(screen.getByText('Priya'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(onSubmit).toHaveBeenCalledWith([2]);
});
