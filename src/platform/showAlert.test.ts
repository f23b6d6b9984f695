import { Alert, AppState } from 'react-native';
import { showAlert } from './showAlert.android';

test('on Android alerts come one after the other, and those that nobody could answer come again', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const [[, tell]] = jest.mocked(AppState.addEventListener).mock.calls as [[string, (state: string) => void]];
  const shown = async () => {
    await new Promise(setImmediate);
    return alert.mock.calls.map(([title]) => title);
  };
  AppState.currentState = 'background';
  showAlert('First');
  showAlert('Second');
  expect(await shown()).toEqual([]);

  AppState.currentState = 'active';
  tell('active');
  expect(await shown()).toEqual(['First']);
  // As when the phone draws the page anew.
  alert.mock.lastCall![3]!.onDismiss!();
  expect(await shown()).toEqual(['First', 'First']);
  alert.mock.lastCall![2]![0]!.onPress!();
  expect(await shown()).toEqual(['First', 'First', 'Second']);
});
