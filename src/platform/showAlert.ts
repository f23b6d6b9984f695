import { Alert } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { DialogButton } from './dialogs';

/** Without `buttons` there is one that closes the alert. With `cancelable` a tap outside closes it, too. */
export function showAlert(
  title: string,
  message = '',
  buttons: DialogButton[] = [{ text: strings.common.ok }],
  { cancelable = false } = {},
): void {
  Alert.alert(title, message, buttons, { cancelable });
}
