import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { UserService } from '#/auth/UserService';
import { NavigationManager } from '#/frame/NavigationManager';
import * as crashReports from '#/platform/crashReports';
import { supportChat } from '#/platform/supportChat';
import { ContactSupport } from './ContactSupport';

jest.replaceProperty(supportChat, 'isOffered', true);
jest.spyOn(NavigationManager, 'closeDrawer').mockImplementation();
const profile = { isShowIntercom: true, userType: 2, email: 'eve@home.example', language: 'en' };
const store = configureStore({ reducer: () => ({ panel: { user: { profile, type: 2 } } }) });

test('whoever agrees to the support chat has it, also without the document and when the server refuses', async () => {
  const present = jest.spyOn(supportChat, 'present').mockResolvedValue();
  jest.spyOn(UserService, 'getIntercomUsageConsent').mockRejectedValue(new Error('No document'));
  const tell = jest.spyOn(UserService, 'addCustomConsent').mockRejectedValue(new Error('Refused'));
  jest.spyOn(crashReports, 'reportError').mockImplementation();
  await render(
    <Provider store={store}>
      <PaperProvider>
        <ContactSupport />
      </PaperProvider>
    </Provider>,
  );
  const press = async (name: string) => fireEvent.press(await screen.findByText(name));
  const isClosed = () => expect(screen.queryByText('Agree')).toBeNull();

  await press('Contact support');
  await press('Disagree');
  await waitFor(isClosed);
  await press('Contact support');
  await press('Agree');
  await waitFor(() => expect(present).toHaveBeenCalledTimes(1));
  expect(tell).toHaveBeenCalledWith(undefined);

  await press('Contact support');
  await waitFor(() => expect(present).toHaveBeenCalledTimes(2));
  isClosed();
});
