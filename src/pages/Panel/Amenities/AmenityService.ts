import { editOf } from '#/core/edit';
import type { DateTimeObject } from '#/core/formats';
import { dateTimeToMoment } from '#/core/formats';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import type { ListModel } from '#/network/ListModel';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { AmenityImage, Place } from './Amenity';
import { Reservation, ScheduledClosure } from './Reservation';

const paths = endpoints.amenityManagement;

type Id = number;
type Text = string | null;
type Reply<Data> = { data: Data };

/** What a form about bookings starts with. */
export interface CreateOptions {
  availableTags?: string[] | null;
  availableAmenities?: { id: Id; amenityName: string; location?: Text }[] | null;
  /** "Pending", "Confirmed". */
  confirmationStatusOptions?: string[] | null;
}

/** How one amenity can be booked or closed. */
export interface AmenityOptions extends Place {
  id: Id;
  amenityName: string;
  buildingName?: Text;
  locationAddress?: Text;
  amenityImage?: AmenityImage | null;
  reservationDurationIncrementInMinutes?: number | null;
  minimumReservationDurationInMinutes: number;
  maximumReservationDurationInMinutes: number;
  /** Missing when nothing is free, and for closures, as all that follows. */
  earliestReservationDate?: Pick<DateTimeObject, 'year' | 'month' | 'day'> | null;
  availableEmployees?: { id: Id; name: string }[] | null;
  /** Who may book: "Occupant", "Employee". */
  bookerTypeOptions?: string[] | null;
  isGuestsAllowed?: boolean;
  maximumGuestsPerBooker?: number | null;
  reservationRule?: Text;
}

export interface MonthAvailability {
  timeZoneName?: Text;
  /** They begin with "YYYY-MM-DD". */
  availableDays?: string[] | null;
}

/** What the details of a booking tell of the free times around it. */
export interface TimesAround {
  /** Of closures. */
  timeZoneName?: Text;
  currentAmenityInfoMonthly?: Pick<MonthAvailability, 'availableDays'> | null;
  currentAmenityInfoDaily?: {
    /** Of reservations. */
    timeZoneName?: Text;
    availableReservationOptions?: ReservationOption[] | null;
  } | null;
}

/** When a booking of this length, with so many guests, can begin. Closures have no guests. */
export interface ReservationOption {
  duration: number;
  guestNumber?: number;
  /** In minutes after midnight. */
  possibleStartTimes?: { startTimeInMinutes: number }[] | null;
}

export interface Occupant {
  id: Id;
  name: string;
  language?: Text;
  unitName?: Text;
}

const get = <Answer>(path: string, params?: Record<string, unknown>) =>
  new NetworkRequest(path).prepare({ params }).execute<Answer>();

/** In the keys of all writes that wait for the connection. */
const QUEUE_KEY = 'AMENITY_RESERVATION';

const create = (endpoint: string, bodyParams: object) =>
  createRecord({ endpoint, key: QUEUE_KEY, bodyParams });

/** When a booking is, all of it together, and the free times around it. */
const time = [
  'isTimeRange',
  'reservationDateDto',
  'startTimeDto',
  'stopTimeDto',
  'startTime',
  'stopTime',
  'durationInMinutes',
  'currentAmenityInfoMonthly',
  'currentAmenityInfoDaily',
];

interface BookedTime {
  startTimeDto: DateTimeObject;
  /** Of closures, which may last for days. */
  stopTimeDto?: DateTimeObject;
  durationInMinutes: number | null;
}

/** The same as rows tell it. */
function timeInRow({ startTimeDto, stopTimeDto, durationInMinutes }: BookedTime) {
  const start = dateTimeToMoment(startTimeDto);
  const stop = stopTimeDto ? dateTimeToMoment(stopTimeDto) : start.add(durationInMinutes!, 'minute');
  const [startTime, stopTime] = [start, stop].map((one) => one.format('YYYY-MM-DDTHH:mm:ss'));
  return { startTime, stopTime };
}

/** Takes the body that says what showed, and the one that says what is to be. */
const update =
  (model: ListModel, endpoint: (id: Id | string) => string, toBody: string) =>
  (id: Id, before: object, after: BookedTime) => {
    const together = [time, ['confirmationStatus', 'subStatus']];
    const edit = editOf(before, after, together).after;
    const { confirmationStatus: subStatus, durationInMinutes, ...changes } = edit;
    return new DataService(model).save(id, {
      endpoint,
      before,
      after,
      together,
      toBody,
      lineBreak: '\n',
      shown: {
        ...changes,
        // Of closures over several days the server reckons it.
        ...(durationInMinutes && { durationInMinutes }),
        ...(subStatus && { subStatus }),
        ...(time.some((field) => field in changes) && {
          ...timeInRow(after),
          // The free times around a booking that has moved are others now.
          currentAmenityInfoMonthly: null,
          currentAmenityInfoDaily: null,
        }),
      },
      queueIfOffline: true,
      actionQueueKey: `${QUEUE_KEY} UPDATE_${id}`,
    });
  };

/** It shows as cancelled at once, so that nobody cancels it again while the first request waits. */
const cancel = (model: ListModel, endpoint: (id: Id | string) => string) => async (id: Id) => {
  const service = new DataService(model);
  return service.send(id, {
    endpoint,
    method: 'POST',
    queueIfOffline: true,
    actionQueueKey: `${QUEUE_KEY} CANCEL_${id}`,
    shown: await service.editTo(id, { status: 'Cancelled', subStatus: 'None', cancellable: false }),
  });
};

/** The three questions behind every calendar: about an amenity, about a month and about a day. */
const availability = (amenityPath: (id: Id) => string, dayPath: (id: Id) => string) => ({
  amenity: (id: Id) => get<Reply<AmenityOptions>>(amenityPath(id)),
  month: (id: Id, year: number, month: number) =>
    get<Reply<MonthAvailability>>(amenityPath(id), { year, month }),
  day: (id: Id, day: { year: number; month: number; day: number }) =>
    get<Reply<{ availableReservationOptions?: ReservationOption[] | null }>>(dayPath(id), day),
});

export type Availability = ReturnType<typeof availability>;

/** All that the booking forms ask and tell the server. */
export const AmenityService = {
  forReservations: availability(
    paths.amenityReservationCreateOptionGetAmenity,
    paths.amenityReservationCreateOptionGetAmenityDailyInfo,
  ),
  forClosures: availability(
    paths.amenityReservationClosureCreateOptionGetAmenity,
    paths.amenityReservationClosureCreateOptionGetAmenityDailyInfo,
  ),

  amenityReservationsCreateOptions: () => get<Reply<CreateOptions>>(paths.amenityReservationCreateOptions),
  amenityReservationsClosureCreateOptions: () =>
    get<Reply<CreateOptions>>(paths.amenityReservationClosureCreateOptions),
  /** Who may book an amenity. */
  amenityReservationCreateOptionTenant: (amenityId: Id) =>
    get<{ list?: Occupant[] | null }>(paths.amenityReservationCreateOptionTenant(amenityId), {
      truncateSize: 10000,
    }),

  amenityReservationsCreate: (body: object) => create(paths.amenityReservationCreate, body),
  amenityReservationUpdate: update(Reservation, paths.amenityReservationDetail, 'updatedReservation'),
  cancelReservation: cancel(Reservation, paths.cancelReservation),

  amenityReservationClosureCreate: (body: object) => create(paths.amenityReservationClosureCreate, body),
  amenityReservationClosureUpdate: update(
    ScheduledClosure,
    paths.amenityReservationClosureDetail,
    'updatedClosure',
  ),
  amenityReservationClosureCancel: cancel(ScheduledClosure, paths.amenityReservationClosureCancel),
};
