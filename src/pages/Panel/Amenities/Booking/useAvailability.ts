import { useState } from 'react';
import type { Dayjs } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { useAnswer } from '#/frame/useAnswer';
import { useToday } from '#/frame/useNow';
import type { AmenityOptions, Availability, TimesAround } from '../AmenityService';
import { buildAvailableSlots, getDurationOptions } from './availability';

/** The part of a form's values that says when. */
export interface TimeChoice {
  /** "YYYY-MM-DD". */
  day: string | null;
  /** In minutes. */
  duration: number | null;
  /** In minutes after midnight. */
  start: number | null;
  guestNumber: number;
}

export const noTime = { day: null, duration: null, start: null };

interface Options {
  source: Availability;
  /** Nothing until one is chosen and loaded. */
  amenity?: AmenityOptions | null;
  time: TimeChoice;
  change: (time: Partial<TimeChoice>) => void;
  /** Of a booking that is there already: its own time stays valid, though it isn't among the free ones. */
  own?: TimeChoice;
  /** What its details tell of the free times: it isn't asked for again. */
  around?: TimesAround;
  /** A reservation, no closure: its free times depend on the guests, and the server names the first free day. */
  isReservation?: boolean;
}

/**
 * When an amenity is free, and what the user has chosen of that. A new reservation starts with the first free day, and
 * all start with the shortest length. Whatever the server doesn't offer (any more) counts as not chosen.
 */
export function useAvailability(options: Options) {
  const { source, amenity, time, change, own, around, isReservation } = options;
  const id = amenity?.id ?? null;
  const { earliestReservationDate: first, isGuestsAllowed = true } = amenity ?? {};
  const firstDay = first
    ? dayjs(new Date(first.year, first.month - 1, first.day)).format('YYYY-MM-DD')
    : null;
  const durations = amenity
    ? getDurationOptions(
        amenity.reservationDurationIncrementInMinutes,
        amenity.minimumReservationDurationInMinutes,
        amenity.maximumReservationDurationInMinutes,
      )
    : [];
  const day = time.day ?? firstDay;
  const duration = time.duration ?? (own ? null : (durations[0]?.value ?? null));
  const maxGuests = isGuestsAllowed ? (amenity?.maximumGuestsPerBooker ?? 0) : 0;
  const guestNumber = own || !amenity ? time.guestNumber : Math.min(time.guestNumber, maxGuests);

  // The month that shows is that of the chosen day, until the user turns the pages.
  const today = useToday();
  const [turned, setTurned] = useState<{ from: string; month: Dayjs }>();
  const place = `${id} ${day}`;
  const month = turned?.from === place ? turned.month : readDate(day ?? today);
  const isOwnMonth = !!own?.day && month.isSame(readDate(own.day), 'month');
  const knownDays = isOwnMonth ? around?.currentAmenityInfoMonthly : null;
  const days = useAnswer(() => source.month(id!, month.year(), month.month() + 1), {
    about: knownDays ? null : id && `${id} ${month.format('YYYY-MM')}`,
  });

  const knownTimes = own?.day === day ? around?.currentAmenityInfoDaily : null;
  const times = useAnswer(
    () => {
      const date = readDate(day);
      return source.day(id!, { year: date.year(), month: date.month() + 1, day: date.date() });
    },
    { about: knownTimes ? null : id && day && place },
  );
  const slots = buildAvailableSlots(
    (knownTimes ?? times.answer?.data)?.availableReservationOptions,
    duration,
    isReservation ? guestNumber : undefined,
  );
  const isOwn = !!own && own.day === day && own.start === time.start;
  const isOffered = isOwn || slots.some(({ startTimeInMinutes }) => startTimeInMinutes === time.start);

  return {
    month,
    days,
    availableDays: (knownDays ?? days.answer?.data)?.availableDays,
    timeZoneName:
      days.answer?.data.timeZoneName ?? around?.timeZoneName ?? around?.currentAmenityInfoDaily?.timeZoneName,
    times,
    durations,
    slots,
    maxGuests,
    /** Nothing is left to book. */
    isFull: !!isReservation && !own && !!amenity && !firstDay,
    /** What counts of the choices. */
    chosen: { day, duration, guestNumber, start: isOffered ? time.start : null },
    turnTo: (next: Dayjs) => setTurned({ from: place, month: next }),
    pickDay: (next: string) => change({ day: next, duration: null, start: null }),
    // An edited booking keeps its start when only its length changes.
    pickDuration: (next: number) => change({ day, duration: next, ...(!own && { start: null }) }),
    pickStart: (start: number) => change({ day, duration, start }),
    /** After a refusal: somebody else may have been faster. */
    reload() {
      days.reload();
      times.reload();
    },
  };
}

export type AmenityTimes = ReturnType<typeof useAvailability>;
