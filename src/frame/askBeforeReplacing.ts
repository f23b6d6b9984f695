import { withTimeout } from 'es-toolkit';
import type { Edit } from '#/core/edit';
import { isSameNote, notes } from '#/core/edit';
import { toPlainText } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { ConnectivityManager } from '#/network/connectivity';
import { showAlert } from '#/platform/dialogs';
import type { DetailReply } from './keptDetails';

const PATIENCE = 10_000;

/** A note that others have changed since it showed is replaced only when its user, who now reads it, says so. */
export async function askBeforeReplacing(edit: Edit, readNewest: () => Promise<DetailReply>): Promise<Edit> {
  const { before, after } = edit;
  const own = notes.filter((name) => name in after);
  if (!own.length || !(await ConnectivityManager.isServerReachable())) return edit;
  // Unasked, a save keeps what both have written: on a dead Wi-Fi it has its own time to wait.
  const newest = (await withTimeout(readNewest, PATIENCE).catch(() => null))?.data;
  const isTheirs = (name: string) => ![before, after].some((seen) => isSameNote(seen[name], newest[name]));
  const field = newest && own.find(isTheirs);
  if (!field) return edit;

  const { changedMeanwhile, replace, notReplaced } = strings.editNote;
  const isReplaced = await new Promise<boolean>((answer) =>
    showAlert(changedMeanwhile, toPlainText(newest[field] ?? ''), [
      { text: strings.common.cancel, style: 'cancel', onPress: () => answer(false) },
      { text: replace, style: 'destructive', onPress: () => answer(true) },
    ]),
  );
  if (!isReplaced) throw new Error(notReplaced);
  return { before: { ...before, [field]: newest[field] }, after };
}
