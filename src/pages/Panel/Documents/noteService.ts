import { pick } from 'es-toolkit';
import type { NoteSource, NoteSourceType } from '#/components/documents/noteSources';
import { noteSources } from '#/components/documents/noteSources';
import { dayOf } from '#/core/dates';
import { stringToDateObject } from '#/core/formats';
import { DataService } from '#/frame/DataService';
import type { ToBody } from '#/network/writes';

/** The editor's text as the server keeps notes: lines without the paragraphs around them. */
export const toNote = (html: string) =>
  html.replace(/<\/(p|div)>\s*<(p|div)\b[^<>]*>/gi, '<br>').replace(/<\/?(p|div)\b[^<>]*>/gi, '');

/** Writes the note of a record. Once the server or the offline queue has it, every open page shows it. */
export function saveNote(type: NoteSourceType, id: number | string, html: string, record: object) {
  const { record: source, endpoint, field, toBody }: NoteSource = noteSources[type];
  return new DataService(source).save(id, {
    endpoint,
    before: record,
    after: { [field]: toNote(html) },
    toBody,
    queueIfOffline: true,
    actionQueueKey: `EDIT_NOTE_${endpoint(id)}`,
  });
}

export const commentsAlone: ToBody = (record, edit) => pick(edit(record), ['comments']);

/** What the server takes with a vendor's note. */
export const notedVendor: ToBody = (vendor, edit) => pick(edit(vendor), ['vendorName', 'internalNotes']);

export const notedPolicy: ToBody = (policy, edit) => ({
  ...edit(policy),
  ...(policy.startDate && { StartDateDto: stringToDateObject(dayOf(policy.startDate)!) }),
});
