import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import AppNavigator from '#/auth/AppNavigator';
import { prefetches } from '#/auth/prefetch';
import { config } from '#/core/config';
import * as connection from '#/platform/connection';
import { connectSample } from '../../test/sampleServer';
import { store } from './store';

jest.spyOn(console, 'debug').mockImplementation();
jest
  .spyOn(connection, 'getConnection')
  .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });
prefetches.length = 0;
config.isProductionServer = true;
connectSample();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getTries = () => store.getState().auth.wrongCodeCounter;

async function enterPassword() {
  // As keyboards put in an address that they suggest.
  await fireEvent.changeText(screen.getByLabelText('Username'), 'manager@sample.test ');
  await fireEvent.changeText(screen.getByLabelText('Password'), 'sample');
  await press('Sign In');
  await screen.findByText('Check your email for code');
}

const fill = (box: number, text: string) =>
  fireEvent.changeText(screen.getByLabelText(`Check your email for code ${box}`), text);
const paste = (code: string) => fill(1, code);

test('the e-mailed code opens the panel; after ten wrong ones only a new code does', async () => {
  await render(
    <Provider store={store}>
      <PaperProvider>
        <NavigationContainer>
          <AppNavigator />
        </NavigationContainer>
      </PaperProvider>
    </Provider>,
  );

  await enterPassword();
  await paste('000000');
  for (let tries = 1; tries <= 10; tries++) {
    await press('Continue');
    await waitFor(() => expect(getTries()).toBe(tries));
  }
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  await press('Generate new code');

  await waitFor(() => expect(getTries()).toBe(0));
  await enterPassword();
  await paste('xbc 123');
  // The first character was wrong, and all are typed anew: nobody tells of the second.
  await fill(1, 'a');
  await fill(2, 'bc');
  await press('Continue');
  await waitFor(() => expect(store.getState().global.state).toBe('PANEL_MANAGER'));
});
