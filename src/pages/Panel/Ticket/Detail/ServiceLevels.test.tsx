import { fireEvent, render, screen } from '@testing-library/react-native';
import { ServiceLevels } from './ServiceLevels';

jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

const ticket = { id: 1, createdOn: '2024-03-05T09:00', dateResponded: '2024-03-05T10:00' };

test('the time to respond in is explained only where there is one', async () => {
  await render(<ServiceLevels ticket={ticket} isPromised={false} />);
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(<ServiceLevels ticket={{ ...ticket, respondBySettingValueInHours: 2 }} isPromised />);
  await fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText(/should be under 2 h/)).toBeTruthy();
});
