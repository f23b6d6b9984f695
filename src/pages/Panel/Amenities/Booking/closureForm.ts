import { dateObjectToYYYYMMDDString } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ToBody } from '#/network/writes';
import type { ClosureJson } from '../Reservation';
import { buildClosureCreateData } from './availability';
import { dateLine, momentText } from './BookingSummary';
import type { TimeChoice } from './useAvailability';
import { noTime } from './useAvailability';

/** What a manager fills in for a closure. Each kind keeps its own times. */
export interface ClosureValues extends TimeChoice {
  amenityId: number | null;
  isTimeRange: boolean;
  /** "YYYY-MM-DD"; the times are minutes after midnight. */
  startDate: string | null;
  startTime: number;
  endDate: string | null;
  endTime: number;
  publicNotes: string;
  internalNotes: string;
  tags: string[];
}

export const emptyClosure: ClosureValues = {
  ...noTime,
  guestNumber: 0,
  amenityId: null,
  isTimeRange: true,
  startDate: null,
  startTime: 0,
  endDate: null,
  endTime: 0,
  publicNotes: '',
  internalNotes: '',
  tags: [],
};

/** A closure as its form starts. */
export function toClosureValues(closure: ClosureJson | undefined): ClosureValues {
  if (!closure) return emptyClosure;
  const { startTimeDto: from, stopTimeDto: to, isTimeRange } = closure;
  const [startDate, endDate] = [from, to].map(dateObjectToYYYYMMDDString);
  const [startTime, endTime] = [from, to].map(({ hour, minute }) => hour * 60 + minute);
  return {
    ...emptyClosure,
    ...(isTimeRange
      ? { startDate, startTime, endDate, endTime }
      : { day: startDate, start: startTime, duration: closure.durationInMinutes ?? null }),
    isTimeRange,
    amenityId: closure.amenityId,
    publicNotes: closure.publicNotes ?? '',
    internalNotes: closure.internalNotes ?? '',
    tags: closure.tags ?? [],
  };
}

/** What the server gets, and how it reads; nothing while the amenity or the time is missing. */
export function closureRequest(values: ClosureValues, { day, start, duration }: TimeChoice) {
  const { amenityId, publicNotes, internalNotes, tags, startDate, endDate, startTime, endTime } = values;
  if (!amenityId) return null;
  const closure = { amenityId, publicNotes, internalNotes, tags };
  if (values.isTimeRange) {
    if (!startDate || !endDate) return null;
    const range = { startDate, startTime, endDate, endTime };
    const lines: [string, string][] = [
      [`${strings.common.From}: `, momentText(startDate, startTime)],
      [`${strings.common.To}: `, momentText(endDate, endTime)],
    ];
    return { body: buildClosureCreateData({ ...closure, duration: values.duration }, range), lines };
  }
  if (!day || !duration || start === null) return null;
  return {
    body: buildClosureCreateData({ ...closure, duration }, { day, start }),
    lines: [dateLine(day, start, duration)],
  };
}

/** A closure as it goes back to the server. */
function savedClosure(closure: ClosureJson) {
  const values = toClosureValues(closure);
  return closureRequest(values, values)?.body;
}

export const updatedClosure: ToBody<ClosureJson> = (newest, edit) => edit(savedClosure(newest) ?? {});
