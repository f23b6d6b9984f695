import type { ComponentProps } from 'react';
import type { Timeline } from '#/components/cards/Timeline';
import { constants } from '#/core/constants';
import type { DateInput, Dayjs } from '#/core/dates';
import { dateTimeToMoment, toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';

type Data = Record<string, any>;
type Entry = NonNullable<ComponentProps<typeof Timeline>['data']>[number];
export type Row = Entry['content'][number];

/** Something that happened to a lead contact or an inquiry. */
export interface LeadEvent {
  eventType: string;
  eventTime: string;
  /** JSON: the event's values by their names. */
  comment?: string | null;
  updatedByUserName?: string | null;
}

export interface Change {
  PropertyName: string;
  OldValue?: string | null;
  NewValue?: string | null;
}

export const labelOf = (key: string) => getText(`leadContactTimeline.${key}`);

/** What isn't JSON counts as nothing. */
function readJson(text: unknown): any {
  try {
    return JSON.parse(String(text));
  } catch {
    return null;
  }
}
const readRecord = (text: unknown): Data => {
  const found = readJson(text);
  return found instanceof Object ? found : {};
};

function toText(value: unknown): string {
  if (value === true) return strings.common.Yes;
  if (value === false) return strings.common.No;
  if (value instanceof Object) return Object.values(value).map(toText).filter(Boolean).join(', ');
  return String(value ?? '');
}

const time = (value?: DateInput | null) => toDateDisplayFormat(value, constants.date.fullFormat);
const orUnknown = (text?: string | null) => text || strings.common.Unknown;

/** The old value, struck through, and the new one. */
export const changed = (key: string | undefined, before?: string | null, after?: string | null): Row => ({
  key,
  value: `${orUnknown(before)} -> ${orUnknown(after)}`,
  isTextContentUpdated: true,
  showFullText: true,
});

const entriesOf = (record: Data, hidden: string, prefix = ''): Row[] =>
  Object.entries(record).flatMap(([key, value]) =>
    key === hidden ? [] : { key: labelOf(prefix + key), value: toText(value) },
  );

// What was created

const technical = `LeadContactId TenantId BuildingId UnitId TenantUserId StartNewInquiry MessageType
  SendMessageToLead IsNotifyLeadContact IsNotifyEmployee`.split(/\s+/);

function attachmentRow(value: unknown): Row[] {
  const files = readJson(value);
  if (!Array.isArray(files) || !files.length) return [];
  const names = files.map((file) => file?.name ?? file?.OriginalFileName).filter(Boolean);
  return [{ key: labelOf('Attachments'), value: names.join(', ') }];
}

export const created = (record: Data) =>
  Object.entries(record).flatMap(([key, value]): Row[] => {
    if (!value || technical.includes(key)) return [];
    if (key === 'Attachments') return attachmentRow(value);
    return [
      {
        key: labelOf(key),
        value: toText(value),
        isHtml: key === 'MessageContents' || key === 'MessageToLead',
        isEmail: key === 'EmailAddress',
      },
    ];
  });

// What was changed

const plainChanges = [
  ...'FirstName LastName Address SecondaryAddress JobTitle ShowingState ShowingAddress'.split(' '),
  ...'ShowingStartTime ShowingEndTime DesiredBathroomsMax DesiredBedroomsMax DesiredBedroomsMin'.split(' '),
  ...'DesiredBathroomsMin DesiredPriceRangeMin DesiredPriceRangeMax DesiredCity'.split(' '),
  'Add assigned team members',
];
const phones = ['LeadContactPhoneNumbers', 'ContactPhoneNumbers'];

export const resultText = (value: unknown) => getText(`showing.showingResults.${value}`);

function changeRows({ PropertyName: name, OldValue, NewValue }: Change, { Comment }: Data): Row[] {
  const label = labelOf(name);
  if (name === 'ContactEmails') return entriesOf(readRecord(NewValue), 'IsPrimary');
  if (name === 'primary ContactEmails') {
    const [before, after] = [OldValue, NewValue].map((value) => readRecord(value).ContactEmailAddress);
    return [changed(label, before, after)];
  }
  if (name === 'ShowingDate') return [changed(label, time(OldValue), time(NewValue))];
  if (name === 'ShowingResult') return [changed(label, resultText(OldValue), resultText(NewValue))];
  if (phones.includes(name))
    return [
      ...entriesOf(readRecord(OldValue), 'ContactPhoneNumberId', 'Old'),
      ...entriesOf(readRecord(NewValue), 'ContactPhoneNumberId', 'New'),
    ];
  if (name === 'Portrait') return [{ key: label, value: Comment }];
  if (!plainChanges.includes(name)) return [];
  return [
    OldValue ? changed(label, OldValue, NewValue) : { key: label, value: NewValue, showFullText: true },
  ];
}

export const changesOf = (record: Data): Change[] => [record.Properties ?? []].flat();

const updated = (record: Data) => changesOf(record).flatMap((change) => changeRows(change, record));

const statusChanged = (record: Data): Row[] =>
  ['OldStatus', 'NewStatus', 'OldSubStatus', 'NewSubStatus'].map((key) => ({
    key: labelOf(key),
    value: orUnknown(record[key]),
  }));

// The others

const merged = ({ prop }: Data): Row[] => {
  const removed: Data[] = prop?.RemovedLeadContacts ?? [];
  return [
    { key: labelOf('PrimaryLeadContactName'), value: orUnknown(prop?.PrimaryLeadContactName) },
    {
      key: labelOf('RemovedLeadContacts'),
      value: orUnknown(removed.map(({ LeadContactName }) => LeadContactName).join(', ')),
    },
  ];
};

/** A time comes as a text or in its parts, whose names may begin with a capital. */
function readTime(value: unknown): Dayjs | string | null {
  if (!(value instanceof Object)) return (value as string) ?? null;
  const parts = Object.entries(value).map(([part, number]) => [part.toLowerCase(), number]);
  return dateTimeToMoment({ hour: 0, minute: 0, second: 0, ...Object.fromEntries(parts) });
}

export const showingCreated = (record: Data) =>
  Object.entries(record).flatMap(([key, value]): Row[] =>
    ['ShowingDate', 'ShowingStartTime', 'ShowingEndTime'].includes(key)
      ? [{ key: labelOf(key), value: time(readTime(value)) }]
      : [],
  );

/** What each type of event tells. */
type Details = Record<string, (record: Data) => Row[]>;

const details: Details = {
  LeadContactCreated: created,
  NewInquiryCreated: created,
  NewInquiryMessageAdded: created,
  NewTenantCreated: created,
  LinkToTenant: created,
  LeadContactInfoUpdated: updated,
  ShowingUpdated: updated,
  InquiryStatusChanged: statusChanged,
  MergeLeadContact: merged,
  NewShowingCreated: showingCreated,
};

/** The history of a lead contact, or of what has details of its own, for the kit's `Timeline`. */
export const leadHistory = (events?: LeadEvent[] | null, rowsOf = details) =>
  (events ?? []).map(({ eventType, eventTime, comment, updatedByUserName }): Entry => {
    const record = readJson(comment);
    const rows = record instanceof Object ? (rowsOf[eventType]?.(record) ?? []) : [];
    return {
      title: getText(`enums.EventType-${eventType}`) ?? '',
      date: time(eventTime),
      content: updatedByUserName
        ? [...rows, { key: strings.common.UpdatedBy, value: updatedByUserName }]
        : rows,
    };
  });
