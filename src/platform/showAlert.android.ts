import { once } from 'es-toolkit';
import { Alert, AppState } from 'react-native';
import { createTurns } from '#/core/inTurn';
import { strings } from '#/core/texts/strings';
import type { DialogButton } from './dialogs';

const inTurn = createTurns();

let onReturn = () => {};
AppState.addEventListener('change', (state) => state === 'active' && onReturn());

/** Android closes an open alert, unread, when another comes, and shows none in the background: each has its turn. */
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
