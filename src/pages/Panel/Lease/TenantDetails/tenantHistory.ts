import { orderBy } from 'es-toolkit';
import { constants } from '#/core/constants';
import { toDateDisplayFormat, toFormattedCurrency } from '#/core/formats';
import { stripHtml } from '#/core/text';
import { getText, strings } from '#/core/texts/strings';
import type { TenantHistoryEntry } from '../Tenant';

type Data = Record<string, any>;

/** A row without a label is a title, or one of several items under it. */
type HistoryRow = { key?: string; value?: string };

const labelOf = (key: string) => getText(`tenantDetail.history.${key}`);
const isEmpty = (value: unknown) => value === null || value === undefined || value === '';
/** Its time could make a date another day in the phone's zone. */
const withoutTime = (value: unknown) => String(value ?? '').split(' ')[0];
const dateText = (value: unknown) =>
  isEmpty(value) ? '--' : toDateDisplayFormat(withoutTime(value), constants.date.DEFAULT_DATE_FORMAT);

/** The server has escaped some of its HTML. */
const sanitize = (text: string) =>
  stripHtml(
    text
      .replace(/&lt;/gi, '<')
      .replace(/&gt;/gi, '>')
      .replace(/&amp;nbsp;/gi, ' '),
  );

/** "Name: Élise, Email: elise@sample.test" */
const readPairs = (comment: string): Data =>
  Object.fromEntries(comment.split(', ').map((pair) => pair.split(': ').slice(0, 2)));

const notificationData = ({ comment, NotificationMethod }: Data): Data =>
  comment ? { NotificationMethod, unsubscribed: comment.includes('Unsubscribe'), ...readPairs(comment) } : {};

const invitationData = ({ comment, manualSent }: Data): Data =>
  comment ? { Name: '', Email: '', SendTo: '', ...readPairs(comment), ManualSent: manualSent } : {};

interface Property {
  propertyName: string;
  oldValue: any;
  newValue: any;
}

const nameOf = ({ propertyName }: Property) => propertyName.charAt(0).toLowerCase() + propertyName.slice(1);

/** The server notes a birthday as changed when only its time of day has. */
function isSameBirthday(property: Property) {
  const [before, after] = [property.oldValue, property.newValue].map(withoutTime);
  return nameOf(property) === 'dateOfBirth' && !!before && before === after;
}

function propertyText(name: string, value: any) {
  if (name === 'dateOfBirth') return dateText(value);
  if (name === 'language') return getText(`common.${value}`);
  if (name === 'sex') return getText(`common.Sex${value}`);
  if (name === 'countryName') return getText(`common.Country${value}`);
  return typeof value === 'string' && value ? sanitize(value) : '--';
}

const propertyRows = (property: Property): HistoryRow[] =>
  isSameBirthday(property)
    ? []
    : [
        { value: labelOf(nameOf(property)) },
        { key: strings.tenantDetail.newValue, value: propertyText(nameOf(property), property.newValue) },
        {
          key: strings.tenantDetail.previousValue,
          value: propertyText(nameOf(property), property.oldValue),
        },
      ];

const enums =
  'paymentType paymentMethod apartmentType apartmentSubType notificationMethod recipientType'.split(' ');
const lists = ['storageUnits', 'parkingSpots'];
const dates = ['leaseStart', 'leaseEnd', 'from', 'to', 'dateOfBirth'];

function valueText(key: string, value: any) {
  if (enums.includes(key)) return getText(`enums.${key}-${value}`);
  if (key === 'sex') return getText(`enums.Sex-${value}`);
  if (key === 'unitType') return getText(`enums.spaceType-${value}`);
  if (key === 'amount' || key === 'price' || key.includes('Price')) return toFormattedCurrency(value);
  if (dates.includes(key) || key.includes('Date')) return dateText(value);
  return value ? sanitize(String(value)) : '';
}

function keyRows([key, value]: [string, any]): HistoryRow[] {
  const otherCategory = strings.getLanguage() === 'en' ? 'categoryNameFr' : 'categoryName';
  if (key === 'isDeactivatedManually' || key === otherCategory || key.includes('Id')) return [];
  if (typeof value === 'boolean') return [{ value: labelOf(`${key}-${value}`) }];
  if (lists.includes(key)) {
    const items = Array.isArray(value) ? value : [];
    return [{ value: labelOf(key) }, ...items.map((item) => ({ value: `  ${item}` }))];
  }
  const text = valueText(key, value);
  return text ? [{ key: labelOf(key), value: text }] : [];
}

function dataOf({ event, additionalData }: TenantHistoryEntry): Data {
  const data = additionalData ?? {};
  const isNotification = event === 'UnsubscribeNotification';
  if (isNotification || (event === 'InfoUpdated' && data.properties?.length === 0))
    return notificationData(data);
  return event === 'InvitationEmailSent' ? invitationData(data) : data;
}

/** What has happened to a tenant's account, the newest first. */
export const getHistoryData = (entries: TenantHistoryEntry[] | null | undefined) =>
  orderBy(entries ?? [], ['tenantHistoryId'], ['desc'])
    .filter(({ event, additionalData }) => {
      const properties: Property[] = additionalData?.properties ?? [];
      return !(event === 'InfoUpdated' && properties.length === 1 && isSameBirthday(properties[0]!));
    })
    .map((entry) => {
      const data = dataOf(entry);
      // A single value, such as a file's name, tells nothing without a comment.
      const hasValues = Object.keys(data).length > 1 || !!data.comment;
      return {
        title: getText(`tenantDetail.historyEvents.${entry.event}`) ?? '',
        date: toDateDisplayFormat(entry.date, constants.date.DEFAULT_DATE_FORMAT),
        content: (data.properties?.flatMap(propertyRows) ??
          (hasValues ? Object.entries(data).flatMap(keyRows) : [])) as HistoryRow[],
        isNew: entry.event === 'Created',
      };
    });
