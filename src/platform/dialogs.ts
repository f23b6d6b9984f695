import { strings } from '#/core/texts/strings';
import { showAlert } from './showAlert';
import { showChoice } from './showChoice';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive';
}

export { showAlert, showChoice };

/** Asks before something happens; a tap outside closes the question and does nothing. */
export function showConfirm(title = '', message = '', onConfirm?: () => void, onCancel?: () => void): void {
  const { cancel, ok } = strings.common;
  const buttons: DialogButton[] = [
    { text: cancel.toUpperCase(), style: 'cancel', onPress: onCancel },
    { text: ok.toUpperCase(), onPress: onConfirm },
  ];
  showAlert(title, message, buttons, { cancelable: true });
}
