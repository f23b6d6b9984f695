import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PaperProvider } from 'react-native-paper';
import { dayjs } from '#/core/dates';
import { DateDialog } from './DateDialog';

test('the calendar opens where days can be picked, also far from the present value', () => {
  const onPick = jest.fn();
  render(
    <GestureHandlerRootView>
      <PaperProvider>
        <DateDialog
          date={dayjs('2026-01-20')}
          minDate={dayjs('2026-05-04')}
          maxDate={dayjs('2027-02-10')}
          onPick={onPick}
          onDismiss={() => {}}
        />
      </PaperProvider>
    </GestureHandlerRootView>,
  );
  fireEvent.press(screen.getByText('May 2026'));
  fireEvent.press(screen.getByText('2027'));
  fireEvent.press(screen.getByLabelText('January 2027'));
  fireEvent.press(screen.getByLabelText('January 4, 2027'));
  expect(onPick.mock.calls[0][0].format('YYYY-MM-DD')).toBe('2027-01-04');
});
