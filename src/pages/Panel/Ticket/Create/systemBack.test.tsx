import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { globalReducer } from '#/frame/globalSlice';
import ReportTicket from './ReportTicket';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ params: { recipientType: 'TenantRecipients' } }),
}));
jest.mock('./createOptions', () => ({ getCreateOptions: async () => ({}) }));
jest.mock('./CreateTicket', () => ({
  CreateTicket: ({ onNext }: { onNext: (form: object) => void }) => {
    const { Text } = jest.requireActual('react-native');
    return <Text onPress={() => onNext({})}>First step</Text>;
  },
}));

test('the system’s back button leaves the step that is shown, and no other', async () => {
  jest.useFakeTimers();
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
  // As the system does: the latest listener first, until one takes the press.
  const pressBack = () => act(async () => listeners.toReversed().some((listener) => listener({} as any)));

  const store = configureStore({ reducer: { global: globalReducer } });
  render(
    <Provider store={store}>
      <PaperProvider>
        <ReportTicket />
      </PaperProvider>
    </Provider>,
  );
  // The form's options arrive.
  await act(async () => {});
  const isShown = (text: string) => screen.queryByText(text) !== null;

  await fireEvent.press(await screen.findByText('First step'));
  expect(isShown('Select Recipients')).toBe(true);
  expect(await pressBack()).toBe(true);
  expect(isShown('First step')).toBe(true);
  expect(isShown('Select Recipients')).toBe(false);
  // The page itself closes then.
  expect(await pressBack()).toBe(false);
});
