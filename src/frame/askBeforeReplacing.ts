import type { Edit } from '#/core/edit';
import { toPlainText } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { ConnectivityManager } from '#/network/connectivity';
import { showAlert } from '#/platform/dialogs';
import type { DetailReply } from './keptDetails';

/** The fields that everybody writes on, each in one piece. */
const notes = ['comments', 'internalNotes', 'notes'];

/** A note that others have changed since it showed is replaced only when its user, who now reads it, says so. */
export async function askBeforeReplacing({ before, after }: Edit, readNewest: () => Promise<DetailReply>) {
  const field = notes.find((name) => name in after);
  if (!field || !(await ConnectivityManager.isServerReachable())) return;
  const reply = await readNewest().catch(() => null);
  if (!reply?.data) return;
  const newest: string = reply.data[field] ?? '';
  if ([before[field] ?? '', after[field] ?? ''].includes(newest)) return;

  const { changedMeanwhile, replace, notReplaced } = strings.editNote;
  const isReplaced = await new Promise<boolean>((answer) =>
    showAlert(changedMeanwhile, toPlainText(newest), [
      { text: strings.common.cancel, style: 'cancel', onPress: () => answer(false) },
      { text: replace, style: 'destructive', onPress: () => answer(true) },
    ]),
  );
  if (!isReplaced) throw new Error(notReplaced);
}
