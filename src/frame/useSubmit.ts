import { useRef, useState } from 'react';
import { strings } from '#/core/texts/strings';
import type { RequestError } from '#/network/errors';
import { errorMessage, isEndUnknown, NOT_REPLACED } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import { showAlert } from '#/platform/dialogs';
import { dispatch } from './dispatch';
import { globalActions, STATUS } from './globalSlice';
import type { Loader } from './loader';
import { useLoader } from './loader';
import { closePage, isOpen, stayWhileSending } from './navigationRef';
import { usePage } from './page';

type Answer<Reply> = Exclude<Awaited<Reply>, typeof QUEUED>;

interface Follow<Reply> {
  /** The screen itself shows what is under way, and the user goes on working. */
  inBackground?: boolean;
  /** What was sent, for a user who has left its page when it fails. */
  about?: string;
  /** Told once all is done. */
  success?: string;
  /** Closes the page that the form stands on, if it is still open. */
  closes?: boolean;
  /** What follows, before the success is told. Not called while the write waits for the connection. */
  onDone?: (reply: Answer<Reply>) => unknown;
  /** What follows when the write waits for the connection. */
  onQueued?: () => unknown;
  /** After a refusal, beside the message. What was typed is still there. */
  onFailed?: (error: unknown) => unknown;
}

const underWay = new Set<Promise<unknown>>();
export const isSending = () => underWay.size > 0;

/** Resolves when nothing is being sent any more. The next user waits for it: a bill leaves after its receipts. */
export async function allSent() {
  while (underWay.size) await Promise.allSettled(underWay);
}

/**
 * Sends one write and says how it went: the server's words when it refuses, `offline.action` when the write
 * waits for the connection, `offline.unknownEnd` when it may have arrived all the same. Gives whether the server
 * or the queue has taken it. For workers; components use `useSubmit`.
 */
export async function runSubmission<Reply>(
  loader: Loader,
  send: () => Reply,
  { inBackground, about, success, closes, onDone, onQueued, onFailed }: Follow<Reply> = {},
  pageKey?: string,
): Promise<boolean> {
  if (!inBackground) loader.start();
  const sending = (async () => (inBackground ? send() : stayWhileSending(pageKey, send)))();
  underWay.add(sending);
  try {
    const reply = await sending.finally(() => underWay.delete(sending));
    const isQueued = (reply as unknown) === QUEUED;
    if (closes) closePage(pageKey);
    await (isQueued ? onQueued?.() : onDone?.(reply as Answer<Reply>));
    const text = isQueued ? strings.offline.action : success;
    if (text) loader.setStatus(STATUS.SUCCESS, 0, text);
    else if (!inBackground) loader.stop();
    return true;
  } catch (error) {
    const { code } = error as RequestError;
    const isCancelled = code === 'ERR_CANCELED';
    // What others have changed shows now, except where something is typed: the next save puts that in its place.
    if (code === NOT_REPLACED) dispatch(globalActions.reload());
    const which = about && pageKey && !isCancelled && !isOpen(pageKey) ? `${about}\n\n` : '';
    if (isEndUnknown(error)) {
      if (!inBackground) loader.stop();
      // Whoever looked away would send it again. What a logout has cut off is told at the next login.
      if (!isCancelled) showAlert(strings.offline.mode, which + strings.offline.unknownEnd);
      dispatch(globalActions.reload());
    } else if (which) showAlert('', which + errorMessage(error));
    else loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    await onFailed?.(error);
    return false;
  }
}

/**
 * The one way in which screens write. One submission at a time: a second press sends nothing.
 *
 *     const { submit, isBusy } = useSubmit();
 *     submit(() => VendorService.create(body), { success: strings.vendors.created, closes: true });
 */
export function useSubmit() {
  const loader = useLoader();
  const page = usePage();
  const isSending = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function submit<Reply>(send: () => Reply, follow?: Follow<Reply>) {
    if (isSending.current) return false;
    isSending.current = true;
    setIsBusy(true);
    try {
      return await runSubmission(loader, send, follow, page?.key);
    } finally {
      isSending.current = false;
      setIsBusy(false);
    }
  }

  return { submit, isBusy };
}
