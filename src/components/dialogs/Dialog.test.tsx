import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PaperProvider } from 'react-native-paper';
import { DatePicker } from '#/components/dates/DatePicker';
import { Select } from '#/components/pickOne/Select';
import { noteEditor } from './endTyping';

const options = [
  { value: 1, name: 'One' },
  { value: 2, name: 'Two' },
];

test.each([
  ['date', <DatePicker key="" placeholder="Open" onValueChange={() => {}} />],
  ['list of choices', <Select key="" placeholder="Open" options={options} onValueChange={() => {}} />],
])('a %s closes the keyboard before it shows', (_, field) => {
  const dismiss = jest
    .spyOn(Keyboard, 'dismiss')
    .mockImplementation(() => expect(screen.queryByText('Cancel')).toBeNull());
  const leaveEditor = jest.fn();
  noteEditor(leaveEditor);
  render(
    <GestureHandlerRootView>
      <PaperProvider>{field}</PaperProvider>
    </GestureHandlerRootView>,
  );
  fireEvent.press(screen.getByText('Open'));
  expect(dismiss).toHaveBeenCalled();
  expect(leaveEditor).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Cancel')).toBeTruthy();
});
