import type { DateInput } from '#/core/dates';
import { readDate } from '#/core/dates';
import type { DateTimeObject } from '#/core/formats';
import { minutesToHHMM, momentToDateTimeObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ReservationOption } from '../AmenityService';

const DAY = 1440;

function durationName(minutes: number) {
  const { Minutes, Hours } = strings.common;
  if (minutes < 60) return `${minutes} ${Minutes}`;
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}${rest ? `:${String(rest).padStart(2, '0')}` : ''} ${Hours}`;
}

/** How long a booking may last. Without a step there is one choice. */
export function getDurationOptions(step: number | null | undefined, minimum: number, maximum: number) {
  const count = step && step > 0 ? Math.floor((maximum - minimum) / step) + 1 : 1;
  return Array.from({ length: Math.max(count, 0) }, (_, index) => {
    const value = minimum + index * (step ?? 0);
    return { value, name: durationName(value) };
  });
}

/** A time at which a booking can begin, in minutes after midnight. */
export interface TimeSlot {
  slotType: 'morning' | 'afternoon' | 'evening';
  text: string;
  startTimeInMinutes: number;
}

/** The starts for one length and, where guests count, for so many of them. */
export function buildAvailableSlots(
  options: ReservationOption[] | null | undefined,
  duration: number | null,
  guestNumber?: number,
): TimeSlot[] {
  const option = options?.find(
    (one) => one.duration === duration && (guestNumber === undefined || one.guestNumber === guestNumber),
  );
  return (option?.possibleStartTimes ?? []).map(({ startTimeInMinutes }) => ({
    slotType: startTimeInMinutes < 720 ? 'morning' : startTimeInMinutes < 1020 ? 'afternoon' : 'evening',
    text: minutesToHHMM(startTimeInMinutes),
    startTimeInMinutes,
  }));
}

/** So many minutes after the midnight that begins a day; more than a day's lead into the next one. */
function timeOn(day: DateInput, minutes: number): DateTimeObject {
  const date = readDate(day).add(Math.floor(minutes / DAY), 'day');
  const time = minutes % DAY;
  return { ...momentToDateTimeObject(date, true), hour: Math.floor(time / 60), minute: time % 60 };
}

interface Booking {
  amenityId: number;
  /** "YYYY-MM-DD". */
  day: string;
  start: number;
  duration: number;
  guestNumber: number;
  notesToBooker: string;
}

/** What a tenant's booking tells the server. */
export function buildTenantReservationCreateData(booking: Booking) {
  const startTimeDto = timeOn(booking.day, booking.start);
  const { year, month, day } = startTimeDto;
  return {
    amenityId: booking.amenityId,
    reservationDateDto: { year, month, day },
    startTimeDto,
    durationInMinutes: booking.duration,
    guestNumber: booking.guestNumber,
    notesToBooker: booking.notesToBooker,
    bookerType: 'Occupant',
  };
}

interface BookingForSomebody extends Booking {
  bookerType: string;
  bookerId: number;
  confirmationStatus: string;
  internalNotes: string;
  tags: string[];
}

/** The same of a manager, who books for somebody. */
export const buildEmployeeReservationCreateData = (booking: BookingForSomebody) => ({
  ...buildTenantReservationCreateData(booking),
  bookerType: booking.bookerType,
  bookerId: booking.bookerId,
  confirmationStatus: booking.confirmationStatus,
  internalNotes: booking.internalNotes,
  tags: booking.tags,
});

interface Closure {
  amenityId: number;
  duration: number | null;
  publicNotes: string;
  internalNotes: string;
  tags: string[];
}

/** From one day to another, or a slot of one day. */
type ClosedTime =
  { startDate: string; startTime: number; endDate: string; endTime: number } | { day: string; start: number };

/** A closure. What was booked in its time is cancelled. */
export function buildClosureCreateData({ duration, ...closure }: Closure, when: ClosedTime) {
  const isTimeRange = 'startDate' in when;
  return {
    ...closure,
    isTimeRange,
    startTimeDto: isTimeRange ? timeOn(when.startDate, when.startTime) : timeOn(when.day, when.start),
    durationInMinutes: duration,
    stopTimeDto: isTimeRange
      ? timeOn(when.endDate, when.endTime)
      : timeOn(when.day, when.start + (duration ?? 0)),
    cancelExistingReservations: true,
  };
}
