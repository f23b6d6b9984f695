import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';

/** Asks before a reservation or closure is cancelled. Only its buttons close the question. */
export const askToCancel = (question: string, onConfirm: () => void) =>
  showAlert(question, '', [
    { text: strings.modal.cancel, style: 'cancel' },
    { text: strings.modal.ok, onPress: onConfirm },
  ]);
