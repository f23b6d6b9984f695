import { sortBy } from 'es-toolkit';
import type { Change, Row } from '#/pages/Panel/Leads/leadHistory';
import {
  changed,
  changesOf,
  created,
  labelOf,
  leadHistory,
  resultText,
  showingCreated,
} from '#/pages/Panel/Leads/leadHistory';
import type { HistoryEvent } from '../Inquiry';

const unitIds = ['OldUnitId', 'NewUnitId'];

/** The old values stand before the new ones. */
const statusChanged = (record: Record<string, any>): Row[] =>
  sortBy(Object.entries(record), [([name]) => name.startsWith('New')])
    .filter(([name, value]) => value && !unitIds.includes(name))
    .map(([name, value]) => ({ key: labelOf(name), value }));

const alwaysBoth = ['ShowingResult', 'ShowingStartTime', 'ShowingEndTime', 'ShowingState'];

function showingChange({ PropertyName: name, OldValue, NewValue }: Change): Row[] {
  const [before, after] = [OldValue, NewValue].map(
    (value) => (name === 'ShowingResult' && value && resultText(value)) || value,
  );
  const value = before || after;
  if (name === 'ShowingDate' || !value) return [];
  if (alwaysBoth.includes(name) || (before && after)) return [changed(labelOf(name), before, after)];
  return [
    { key: labelOf(name), value, isTextContentUpdated: String(value).includes('->'), showFullText: true },
  ];
}

/** The history of an inquiry. It tells more of a visit than a lead contact's timeline does. */
export const inquiryHistory = (events: HistoryEvent[]) =>
  leadHistory(events, {
    NewInquiryCreated: created,
    NewInquiryMessageAdded: created,
    InquiryStatusChanged: statusChanged,
    NewShowingCreated: ({ ShowingDate, ...times }) => showingCreated(times),
    ShowingUpdated: (record) => changesOf(record).flatMap(showingChange),
  });
