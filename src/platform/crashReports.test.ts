import { waitFor } from '@testing-library/react-native';
import { outliveFaults, startCrashReports } from './crashReports';

jest.mock('#/core/config', () => ({ config: { SENTRY_URL: 'https://key@reports.invalid/1' } }));
// The phone's side: it closes the app when it hears of a fatal fault.
const mockPhone = { reportException: jest.fn() };
jest.mock('react-native/Libraries/Core/NativeExceptionsManager', () => ({ default: mockPhone }));

test('once the app shows, a fault outside of drawing is reported and closes nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const send = jest.fn(async (_url: string, _request: { body: string }) => ({ headers: { get() {} } }));
  Object.assign(globalThis, { __DEV__: false, fetch: send });
  jest.requireActual('react-native/Libraries/Core/setUpErrorHandling');
  // What the phone calls with whatever a press or a timer throws.
  const { reportFatalError } = ErrorUtils as unknown as { reportFatalError(error: Error): void };
  const heard = (originalMessage: string, isFatal: boolean) =>
    expect(mockPhone.reportException).toHaveBeenLastCalledWith(
      expect.objectContaining({ originalMessage, isFatal }),
    );

  reportFatalError(new Error('Start'));
  heard('Start', true);

  startCrashReports();
  outliveFaults();
  for (const message of ['Press', 'Timer']) {
    reportFatalError(new Error(message));
    await waitFor(() => heard(message, false));
    expect(send.mock.lastCall?.[1].body).toContain(`"value":"${message}"`);
  }
});
