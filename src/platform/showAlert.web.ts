import { strings } from '#/core/texts/strings';
import { openBrowserDialog } from './browserDialog';
import type { DialogButton } from './dialogs';

export function showAlert(
  title: string,
  message = '',
  buttons: DialogButton[] = [{ text: strings.common.ok }],
  { cancelable = false } = {},
): void {
  openBrowserDialog({ title, message, buttons, onDismiss: cancelable ? () => {} : undefined });
}
