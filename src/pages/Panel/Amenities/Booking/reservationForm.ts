import { dateObjectToYYYYMMDDString } from '#/core/formats';
import type { ToBody } from '#/network/writes';
import type { ReservationJson } from '../Reservation';
import { buildEmployeeReservationCreateData } from './availability';
import type { TimeChoice } from './useAvailability';
import { noTime } from './useAvailability';

/** What a manager fills in for a reservation. */
export interface ReservationValues extends TimeChoice {
  amenityId: number | null;
  /** "Occupant" or "Employee". Each keeps the person that was chosen. */
  bookerType: string;
  tenantId: number | null;
  employeeId: number | null;
  confirmationStatus: string;
  notesToBooker: string;
  internalNotes: string;
  tags: string[];
}

export const emptyReservation: ReservationValues = {
  ...noTime,
  guestNumber: 0,
  amenityId: null,
  bookerType: 'Occupant',
  tenantId: null,
  employeeId: null,
  confirmationStatus: 'Pending',
  notesToBooker: '',
  internalNotes: '',
  tags: [],
};

/** A reservation as its form starts. */
export function toValues(reservation: ReservationJson | undefined): ReservationValues {
  if (!reservation) return emptyReservation;
  const { startTimeDto, bookerType, bookerId } = reservation;
  return {
    amenityId: reservation.amenityId,
    day: dateObjectToYYYYMMDDString(startTimeDto),
    start: startTimeDto.hour * 60 + startTimeDto.minute,
    duration: reservation.durationInMinutes,
    guestNumber: reservation.guestNumber,
    bookerType,
    tenantId: bookerType === 'Occupant' ? bookerId : null,
    employeeId: bookerType === 'Occupant' ? null : bookerId,
    confirmationStatus: reservation.subStatus,
    notesToBooker: reservation.notesToBooker ?? '',
    internalNotes: reservation.internalNotes ?? '',
    tags: reservation.tags ?? [],
  };
}

/** What the server gets; nothing while the amenity, the time or the booker is missing. */
export function reservationBody(values: ReservationValues, chosen: TimeChoice, bookerId: number | null) {
  const { amenityId } = values;
  const { day, duration, start, guestNumber } = chosen;
  if (!amenityId || !day || !duration || start === null || !bookerId) return null;
  return buildEmployeeReservationCreateData({
    ...values,
    amenityId,
    day,
    duration,
    start,
    guestNumber,
    bookerId,
  });
}

/** A reservation as it goes back to the server. */
export function savedReservation(reservation: ReservationJson) {
  const values = toValues(reservation);
  return reservationBody(values, values, reservation.bookerId);
}

export const updatedReservation: ToBody<ReservationJson> = (newest, edit) =>
  edit(savedReservation(newest) ?? {});
