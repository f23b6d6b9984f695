import type { PlaceAddress } from '#/components/inputs/address';
import { formatTime } from '#/core/dates';
import { momentToDateTimeObject } from '#/core/formats';
import { required } from '#/frame/rules';
import type { TeamMember } from '#/pages/Panel/Leads/LeadContact';
import type { ShowingJson } from '../Showing';
import { dayOfShowing } from '../Showing';

/** What the form of a new visit and that of a booked one ask. */
export interface ShowingValues {
  showingResult: string | null;
  /** "YYYY-MM-DD". */
  day: string | null;
  /** Minutes after midnight. */
  start: number | null;
  end: number | null;
  showingType: string | null;
  showingUrl: string;
  showingOtherAddress: PlaceAddress | null;
  showingState: string | null;
  notifiesTeam: boolean;
  notifiesLead: boolean;
  /** HTML, as the notes. */
  message: string;
  team: TeamMember[];
  tags: string[];
  internalNotes: string;
}

const minutesOf = (time: ShowingJson['showingStartTimeValue']) => time && time.hour * 60 + time.minute;

/** What the form of a visit begins with. */
export const toValues = (showing: Partial<ShowingJson>): ShowingValues => ({
  showingResult: showing.showingResult ?? null,
  day: dayOfShowing(showing),
  start: minutesOf(showing.showingStartTimeValue) ?? null,
  end: minutesOf(showing.showingEndTimeValue) ?? null,
  showingType: showing.showingType ?? null,
  showingUrl: showing.showingUrl ?? '',
  showingOtherAddress: showing.showingOtherAddress ?? null,
  showingState: showing.showingState ?? null,
  notifiesTeam: false,
  notifiesLead: false,
  message: '',
  team: showing.showingAssignedTeamMembers ?? [],
  tags: showing.tags ?? [],
  internalNotes: showing.internalNotes ?? '',
});

export const newShowing = toValues({
  showingResult: 'Unknown',
  showingType: 'Building',
  showingState: 'Pending',
});

export const showingRules = { day: required, start: required, end: required };

/** The last minute of a day that a visit can end at. */
const LAST = 24 * 60 - 1;

/** A visit takes an hour unless its end is chosen. */
export const startAt = (start: number) => ({ start, end: Math.min(start + 60, LAST) });

/** A time on the day of the visit, as requests carry it. */
export const onDay = (day: string, minutes = 0) => ({
  ...momentToDateTimeObject(day, true),
  hour: Math.floor(minutes / 60),
  minute: minutes % 60,
});

/** What new and changed visits send alike. */
export const showingBody = (values: ShowingValues) => ({
  showingResult: values.showingResult,
  showingDate: onDay(values.day!),
  showingStartTime: onDay(values.day!, values.start!),
  showingEndTime: onDay(values.day!, values.end!),
  showingType: values.showingType,
  ...(values.showingType === 'Virtual' && { showingUrl: values.showingUrl }),
  ...(values.showingType === 'Other' && { showingOtherAddress: values.showingOtherAddress }),
  showingState: values.showingState,
  showingAssignedTeamMembers: values.team,
  tags: values.tags,
  internalNotes: values.internalNotes,
  isNotifyEmployee: values.notifiesTeam,
  messageContents: values.notifiesLead ? values.message : '',
});

type Edit = <Values extends object>(values: Values) => Values;

/** What a changed visit sends. */
export function updatedShowing(newest: ShowingJson, edit: Edit) {
  const values = edit(toValues(newest));
  return {
    ...showingBody(values),
    showingId: newest.showingId,
    isNotifyLeadContact: values.notifiesLead,
    needToUpdateLeadContactEmail: false,
  };
}

/** What a cancelled one sends: all of it, with its result and who is told. */
export const cancelledShowing = (newest: ShowingJson, edit: Edit) =>
  edit({ ...newest, ...showingBody(toValues(newest)) });

const toText = (day: string, minutes: number) => `${day}T${formatTime(minutes)}:00`;
const toClock = (minutes: number) => ({ hour: Math.floor(minutes / 60), minute: minutes % 60 });

/** The fields in which the kept record tells when a visit is. */
export const shownTimes = [
  'showingStartTime',
  'showingEndTime',
  'showingStartTimeValue',
  'showingEndTimeValue',
];

/** What the kept record takes over from the form. */
export const toShown = (values: ShowingValues): Partial<ShowingJson> => ({
  showingResult: values.showingResult,
  ...(values.showingResult === 'CancelledByAgent' && { showingStatus: 'Cancelled' }),
  showingStartTime: toText(values.day!, values.start!),
  showingEndTime: toText(values.day!, values.end!),
  showingStartTimeValue: toClock(values.start!),
  showingEndTimeValue: toClock(values.end!),
  showingType: values.showingType,
  showingUrl: values.showingUrl,
  showingOtherAddress: values.showingOtherAddress,
  showingState: values.showingState,
  showingAssignedTeamMembers: values.team,
  tags: values.tags,
  internalNotes: values.internalNotes,
});
