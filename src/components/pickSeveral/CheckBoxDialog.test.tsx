import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { CheckBoxDialog } from './CheckBoxDialog';

test('a question closed by a tap outside leaves no ticks for the next one', () => {
  const onCancel = jest.fn();
  const onConfirm = jest.fn();
  const dialog = (controllerId: string) => (
    <PaperProvider>
      <CheckBoxDialog
        isVisible
        options={[{ value: 'lock', name: 'Lock' }]}
        controllerId={controllerId}
        data={7}
        onCancel={onCancel}
        onConfirm={onConfirm}
      />
    </PaperProvider>
  );
  render(dialog('first'));
  fireEvent.press(screen.getByLabelText('Lock'));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(onCancel).toHaveBeenCalledWith('first', 7);

  screen.rerender(dialog('second'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenCalledWith('second', [], 7, []);
});
