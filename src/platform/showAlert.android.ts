import { once } from 'es-toolkit';
import { Alert, AppState } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { DialogButton } from './dialogs';
import { inTurn } from './dialogTurns';

let onReturn = () => {};
AppState.addEventListener('change', (state) => state === 'active' && onReturn());

/** Alerts come one after the other, and only while the app is in front: Android shows none in the background. */
export function showAlert(
  title: string,
  message = '',
  buttons: DialogButton[] = [{ text: strings.common.ok }],
  { cancelable = false } = {},
): void {
  // The alert that a return to the app replaces could still be tapped.
  const answer = once((onPress?: () => void) => onPress?.());
  const show = () =>
    new Promise<boolean>((end) => {
      onReturn = () => end(false);
      if (AppState.currentState !== 'active') return;
      const answers = buttons.map(({ onPress, ...button }) => ({
        ...button,
        onPress() {
          end(true);
          answer(onPress);
        },
      }));
      Alert.alert(title, message, answers, { cancelable, onDismiss: () => end(cancelable) });
    });
  inTurn(async () => {
    while (!(await show()));
  });
}
