import { pick } from 'es-toolkit';
import type { NoteSource, NoteSourceType } from '#/components/documents/noteSources';
import { noteSources } from '#/components/documents/noteSources';
import { dayOf } from '#/core/dates';
import { stringToDateObject } from '#/core/formats';
import { DataService } from '#/frame/DataService';
import type { ToBody } from '#/network/writes';

/** The editor's text as the server keeps notes: a paragraph without a colour or the like becomes a line. */
export function toNote(html: string) {
  const open: boolean[] = [];
  return html
    .replace(/<(\/?)(?:p|div)\b([^<>]*)>/gi, (tag, end, attributes) => {
      if (!end) open.push(!attributes.trim());
      const isLine = end ? open.pop() : open.at(-1);
      return isLine ? `<${end}line>` : tag;
    })
    .replace(/<\/line>\s*<line>/g, '<br>')
    .replace(/<\/?line>/g, '');
}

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
