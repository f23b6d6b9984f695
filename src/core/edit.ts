import { isEqual, isPlainObject, mapValues, omit, pick, pickBy } from 'es-toolkit';
import { dayOf, isNoon, readDate } from './dates';
import { decodeHTMLEntities } from './text';

type Fields = Record<string, any>;

/** What a user changed of a record: these fields, as they showed and as they are to be. */
export interface Edit {
  before: Fields;
  after: Fields;
  /** Of its notes, where they are plain text. */
  lineBreak?: string;
}

/** Entries of a list are the same when their ids are; texts and numbers stand for themselves. */
const idOf = (entry: any) =>
  typeof entry === 'object' && entry
    ? (entry.id ??
      entry.key ??
      Object.entries(entry).find(([name]) => name.endsWith('Id'))?.[1] ??
      JSON.stringify(entry))
    : entry;

/** Changes an entry of a list, where it has fields only those that the user has changed. */
const editEntry = (entry: any, before: any, after: any) =>
  [entry, before, after].every(isPlainObject)
    ? layOver(entry, editOf(before, { ...mapValues(before, () => undefined), ...after }))
    : after;

/** Puts into a list what was added and changed, and takes out what was removed. All else is as others have left it. */
function editList(list: unknown[], before: unknown[], after: unknown[]) {
  if (isEqual(list, before)) return after;
  const [held, seen, wanted] = [list, before, after].map(
    (entries) => new Map(entries.map((entry) => [idOf(entry), entry])),
  );
  // Without an id for each there is no telling which entry is which.
  if (held.size < list.length || seen.size < before.length || wanted.size < after.length) return after;
  const isChanged = (id: unknown) => !seen.has(id) || !isEqual(seen.get(id), wanted.get(id));
  return [
    ...[...held]
      .filter(([id]) => wanted.has(id) || !seen.has(id))
      .map(([id, entry]) =>
        wanted.has(id) && isChanged(id) ? editEntry(entry, seen.get(id), wanted.get(id)) : entry,
      ),
    ...[...wanted].filter(([id]) => !seen.has(id) && !held.has(id)).map(([, entry]) => entry),
  ];
}

/**
 * Of the fields in `after` only those count that differ from the record as it showed. Some make sense `together`
 * only, as a status and its sub-status: in each such group a change of one is a change of all.
 */
export function editOf(shown: object, after: object, together: string[][] = []): Edit {
  const before: Fields = shown;
  let changed = pickBy(after as Fields, (value, field) => !isEqual(value, before[field as string]));
  for (const group of together) {
    if (group.some((field) => field in changed)) changed = { ...pick(before, group), ...changed };
  }
  return { before: pick(before, Object.keys(changed)), after: changed };
}

/** Lays an edit over a record that others may have changed since. */
export function layOver<Record extends object>(record: Record, { before, after }: Edit): Record {
  const next: Fields = { ...record };
  for (const [field, value] of Object.entries(after)) {
    const isList = Array.isArray(value) && next[field] !== undefined;
    next[field] = isList ? editList(next[field] ?? [], before[field] ?? [], value) : value;
  }
  return next as Record;
}

/** The fields that everybody writes on, each in one piece. */
export const notes = [
  'comments',
  'documentComment',
  'internalNote',
  'internalNotes',
  'notes',
  'notesToBooker',
  'publicNotes',
];

const linesOf = (note: string) => note.split(/<br\b[^<>]*>|<\/?(?:p|div)\b[^<>]*>|\n/i).filter(Boolean);

/** Servers may write "é" as "&eacute;", and end lines in another way. */
const said = (line: string) => decodeHTMLEntities(line).replace(/\s+/g, ' ').trim();

/** Whether two notes say the same, however they are written. */
export function isSameNote(one?: string | null, other?: string | null) {
  const [first, second] = [one, other].map((note) =>
    linesOf(note ?? '')
      .map(said)
      .filter(Boolean),
  );
  return isEqual(first, second);
}

/** Servers may write a time with its zone, and of a picked day keep the day alone. */
const isSame = (one: any, other: any) =>
  isEqual(one ?? null, other ?? null) ||
  (/^\d{4}-\d\d-\d\dT/.test(one) && readDate(one).isSame(readDate(other))) ||
  ([one, other].some(isNoon) && dayOf(`${one}`) === dayOf(`${other}`));

/** Servers write phone numbers, postal codes, addresses of mail and amounts in a form of their own. */
function withoutForm(value: any) {
  const text = `${value || ''}`.trim();
  if (/^-?\d+\.?\d*$/.test(text)) return `${Number(text) || ''}`;
  return text.toLowerCase().replace(/^\+1|[\s!-/:-@[-`{-~]/g, '');
}

/** The same to people: servers may leave out parts of a value, write a number as text, and none as an empty one. */
const isAlike = (one: any, other: any): boolean =>
  isSame(one, other) ||
  (isPlainObject(one) && isPlainObject(other)
    ? Object.keys(one).every((name) => !(name in other) || isAlike(one[name], other[name]))
    : withoutForm(one) === withoutForm(other));

/** What a record tells of changed fields. One that was only emptied, to be read anew, says nothing. */
const toldOf = (after: Fields, newest: Fields) =>
  pickBy(pick(newest, Object.keys(after)), (value, field) => after[field] || !(value instanceof Object));

/** A ticket is read, a visit's time passes: nobody has changed these. */
const byItself: Fields = { subStatus: 'ReadByResponsiblePeople', showingStatus: 'Past' };

/** What others have done since and an edit would undo: in single values, since lists and notes are merged. */
export const undoneBy = ({ before, after }: Edit, newest: Fields): Fields =>
  pickBy(toldOf(pick(after, Object.keys(before)), newest), (value, field) => {
    const isMerged = Array.isArray(after[field]) || notes.includes(field);
    return (
      !isMerged && value !== byItself[field] && ![before, after].some((old) => isAlike(old[field], value))
    );
  });

/** What is left of an edit without these fields, and without those that make sense `together` with them only. */
export function without({ before, after }: Edit, fields: string[], together: string[][] = []): Edit {
  const all = [...fields, ...together.filter((group) => group.some((name) => fields.includes(name))).flat()];
  return { before: omit(before, all), after: omit(after, all) };
}

/** Lays an edit over the newest record when nobody can be asked: the lines that others have put into a note stay. */
export function layOverNewest<Record extends object>(newest: Record, edit: Edit): Record {
  const next: Fields = layOver(newest, edit);
  for (const field of notes.filter((name) => name in edit.after)) {
    const [theirs, before, own] = [newest, edit.before, edit.after].map(
      (of: Fields): string => of[field] ?? '',
    );
    if (isSameNote(theirs, before)) continue;
    const known = linesOf(`${theirs}\n${before}`).map(said);
    const added = linesOf(own).filter((line) => !known.includes(said(line)));
    next[field] = [theirs, ...added].filter(Boolean).join(edit.lineBreak ?? '<br>');
  }
  return next as Record;
}

/** Whether a record shows that an edit has arrived. */
export function hasArrived(edit: Edit, newest: Fields) {
  const edited: Fields = layOverNewest(newest, edit);
  const told = Object.entries(toldOf(edit.after, newest));
  return told.length > 0 && told.every(([field, value]) => isSame(value, edited[field]));
}

/** Takes an edit back. What has been changed since stays. */
export const takeBack = <Record extends object>(record: Record, { before, after }: Edit): Record => {
  const stands = (value: unknown, field: string) =>
    Array.isArray(value) || isEqual((record as Fields)[field], value);
  const back = mapValues(pickBy(after, stands), (value, field) =>
    Array.isArray(value) ? (before[field] ?? []) : before[field],
  );
  return layOver(record, { before: after, after: back });
};

/** Two edits, one on top of the other, as one. */
export const joinEdits = (first: Edit, second: Edit): Edit => ({
  before: { ...second.before, ...first.before },
  after: layOver(first.after, second),
});

/** An edit without the refused one that it was made on top of. Of a list it changes its own entries alone. */
export const withoutFirst = (first: Edit, { before, after }: Edit): Edit => ({
  before: mapValues(before, (value, field) =>
    !Array.isArray(value) && isEqual(value, first.after[field]) ? first.before[field] : value,
  ),
  after,
});
