import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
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
  // What follows a press is stored and read.
  const press = (name: string) =>
    act(async () => {
      fireEvent.press(screen.getByText(name));
      await new Promise((go) => setTimeout(go, 20));
    });

  await press('Contact support');
  await press('Disagree');
  await press('Contact support');
  await press('Agree');
  expect(tell).toHaveBeenCalledWith(undefined);
  expect(present).toHaveBeenCalledTimes(1);

  await press('Contact support');
  expect(present).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Agree')).toBeNull();
});
