import { waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { NativeModules } from 'react-native';
import { outliveFaults, startCrashReports } from './crashReports';

jest.mock('#/core/config', () => ({ config: { SENTRY_URL: 'https://key@reports.invalid/1' } }));
// The phone's side: it closes the app when it hears of a fatal fault.
const mockPhone = { reportException: jest.fn() };
jest.mock('react-native/Libraries/Core/NativeExceptionsManager', () => ({ default: mockPhone }));

/** Draws a view as phones do, and gives what they call when it is touched. */
function draw(onTouchEnd: () => void) {
  const phone = {
    createNode: jest.fn(),
    createChildSet() {},
    appendChildToSet() {},
    completeRoot() {},
    registerEventHandler: jest.fn(),
  };
  Object.assign(globalThis, { nativeFabricUIManager: phone });
  NativeModules.NativeDOMCxx = { linkRootNode() {} };
  const { ReactNativeViewConfigRegistry } = jest.requireActual('react-native/react-private-interface');
  const bubblingEventTypes = { topTouchEnd: { phasedRegistrationNames: { bubbled: 'onTouchEnd' } } };
  ReactNativeViewConfigRegistry.register('View', () => ({ bubblingEventTypes, validAttributes: {} }));
  const renderer = jest.requireActual('react-native/Libraries/Renderer/implementations/ReactFabric-prod');
  renderer.render(createElement('View', { onTouchEnd }), 1);
  const [tell] = phone.registerEventHandler.mock.lastCall!;
  const view = phone.createNode.mock.lastCall!.at(-1);
  return () => tell(view, 'topTouchEnd', { touches: [], changedTouches: [] });
}

test('once the app shows, a fault outside of drawing is reported and closes nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const send = jest.fn(async (_url: string, _request: { body: string }) => ({ headers: { get() {} } }));
  Object.assign(globalThis, { __DEV__: false, fetch: send });
  jest.requireActual('react-native/Libraries/Core/setUpErrorHandling');
  // What React Native calls with whatever it has to catch itself.
  const { reportFatalError } = ErrorUtils as unknown as { reportFatalError(error: Error): void };
  const heard = (originalMessage: string, isFatal: boolean) =>
    expect(mockPhone.reportException).toHaveBeenLastCalledWith(
      expect.objectContaining({ originalMessage, isFatal }),
    );
  const fail = (message: string) => () => {
    throw new Error(message);
  };
  const faults = {
    Press: draw(fail('Press')),
    Timer: () => setTimeout(fail('Timer')),
    Link: () => reportFatalError(new Error('Link')),
  };

  reportFatalError(new Error('Start'));
  heard('Start', true);

  startCrashReports();
  outliveFaults();
  for (const [message, happen] of Object.entries(faults)) {
    happen();
    await waitFor(() => heard(message, false));
    expect(send.mock.lastCall?.[1].body).toContain(`"value":"${message}"`);
  }
});
