import type { Dispatch } from '@reduxjs/toolkit';
import type { NoteSource, NoteSourceType } from '#/components/documents/noteSources';
import { noteSources } from '#/components/documents/noteSources';
import { DataService } from '#/frame/DataService';
import { NetworkService } from '#/network/NetworkService';
import type { QueuedAction } from '#/network/offlineQueue';
import { actionQueue } from '#/network/offlineQueue';

/** The editor's text as the server keeps notes: lines without the paragraphs around them. */
export const toNote = (html: string) =>
  html.replace(/<\/(p|div)>\s*<(p|div)\b[^<>]*>/gi, '<br>').replace(/<\/?(p|div)\b[^<>]*>/gi, '');

const keep = ({ record, field }: NoteSource, id: number | string, note: string) =>
  new DataService(record).updateDetails(id, { [field]: note });

/** Writes the note of a record. Once the server or the offline queue has it, every open page shows it. */
export async function saveNote(type: NoteSourceType, id: number | string, html: string, record: object) {
  const source: NoteSource = noteSources[type];
  const note = toNote(html);
  const reply = await NetworkService.sendResource({
    endpoint: source.endpoint(id),
    bodyParams: { ...source.alsoSent?.(record), [source.field]: note },
    queueIfOffline: true,
    actionQueueKey: `EDIT_NOTE_${source.endpoint(id)}`,
  });
  await keep(source, id, note);
  return reply;
}

/** The record that a waiting note is about. */
function recordOf({ path }: QueuedAction) {
  const id = decodeURIComponent(path.split('/')[2]);
  const source = Object.values<NoteSource>(noteSources).find(({ endpoint }) => endpoint(id) === path)!;
  return { id, source };
}

/** What was loaded between the connection's return and now may lack the note. */
export async function afterNote(_dispatch: Dispatch, _reply: unknown, action: QueuedAction) {
  const { id, source } = recordOf(action);
  const newest = (await actionQueue.getAction(action.key)) ?? action;
  await keep(source, id, (newest.body as Record<string, string>)[source.field]);
}

/** The kept record holds what was refused: the server's note takes its place. */
export async function afterRefusedNote(_dispatch: Dispatch, action: QueuedAction) {
  const { id, source } = recordOf(action);
  await new DataService(source.record).syncDetails(id).catch(() => {});
}
