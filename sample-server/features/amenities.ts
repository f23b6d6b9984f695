/*
 * Offers the bookable rooms of some buildings to tenants and staff, and keeps the reservations and
 * closures made on them. Amenities are a fixed table, while reservations and closures share one
 * array in memory that is changed in place. A new reservation has to find room through hasRoom; a
 * closure instead cancels the reservations in its way. Status and free times are worked out from
 * the clock on each request, so nothing needs updating as time passes. addAmenities fills the
 * array and registers the paths, so it should run once, at start.
 */
import type { Hono } from 'hono';
import type { Space } from '../company';
import { buildings, byId, employees, nextId, tenants, units } from '../company';
import type { DateParts } from '../dates';
import { clock, dayAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, amount, chip, choice, day, names, pickOne, text } from '../lists';
import { addRecord } from '../records';
import type { Claims } from '../session';
import { isTenant, needManager, refuse, whoAsks } from '../session';
import { drawnPicture } from './files';

/**
 * The position of a name is what Date.getDay() returns for that day and what closedOn holds, so
 * the order must stay Sunday first.
 */
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
/**
 * A label sent along with the answers. The arithmetic below uses the local zone of the process, so
 * the label is true when the server runs in this zone.
 */
const TIME_ZONE = 'America/Toronto';
/** What bookings are tagged with, until somebody adds more. */
const TAGS = ['Birthday', 'Family', 'Renovation', 'Staff'];
/** How many days ahead somebody may book. */
const HORIZON = 75;

interface Amenity {
  id: number;
  name: string;
  buildingId: number;
  locationSpace: string;
  floor: string;
  /**
   * Counts the booker as well as the guests. hasRoom compares it when the amenity is shared;
   * otherwise one booking takes the whole place and this number is just shown.
   */
  capacity: number;
  /**
   * Leaves out the booker: 3 means a party of up to four. With 0 the form is told that guests
   * aren't allowed.
   */
  maxGuests: number;
  /** Several parties may be there at once, as many people as there is room for. */
  isShared: boolean;
  status: 'Active' | 'InActive';
  isEmployeeOnly: boolean;
  /** Minutes after midnight. */
  opens: number;
  /**
   * Also minutes after midnight, and a stay may end exactly then. 1440 stands for the end of the
   * day.
   */
  closes: number;
  /** 0 Sunday to 6 Saturday. */
  closedOn: number[];
  /** The first and the last day of its season, as "MM-DD". Without one it is open all year. */
  season: [string, string] | null;
  /**
   * Minutes between two possible start times, and also between two possible durations.
   */
  step: number;
  shortest: number;
  longest: number;
  /** Tenants book it in the app; else they are told how to reach the company. */
  isOnline: boolean;
  /**
   * How many bookings one tenant may have here on the same day; null means no limit.
   */
  dailyLimit: number | null;
  /**
   * English first, French second, as in description. inLanguage picks by that position.
   */
  rule: [string, string] | null;
  description: [string, string];
}

/**
 * Fills in the usual values, and whatever stands in more wins because it is spread last. It has to
 * be declared above the table, which calls it while the module loads.
 */
const amenityOf = (
  id: number,
  name: string,
  buildingId: number,
  description: [string, string],
  more: Partial<Amenity>,
): Amenity => ({
  id,
  name,
  buildingId,
  description,
  locationSpace: '',
  floor: '1',
  capacity: 12,
  maxGuests: 5,
  isShared: false,
  status: 'Active',
  isEmployeeOnly: false,
  opens: 9 * 60,
  closes: 22 * 60,
  closedOn: [],
  season: null,
  step: 60,
  shortest: 60,
  longest: 240,
  isOnline: true,
  dailyLimit: null,
  rule: null,
  ...more,
});

/**
 * The ids are looked up by number elsewhere: addSeeds books 401, 402 and 403 and takes three rooms
 * by their position, so reordering the table moves the sample bookings. The sauna is closed on all
 * seven days, which is what leaves it without free times, since startsOf doesn't read status.
 */
const amenities: Amenity[] = [
  amenityOf(
    401,
    'Party room',
    1,
    [
      'A kitchen, long tables and a piano for up to twelve people.',
      'Une cuisine, de longues tables et un piano, pour douze personnes.',
    ],
    {
      locationSpace: 'Hall',
      rule: [
        'Please leave the room as you found it. Music ends at 10 pm.',
        'Laissez la salle comme vous l’avez trouvée. La musique cesse à 22 h.',
      ],
    },
  ),
  amenityOf(
    402,
    'Pool',
    1,
    ['Four lanes, heated all year round.', 'Quatre couloirs, chauffée toute l’année.'],
    {
      floor: '0',
      capacity: 4,
      maxGuests: 3,
      isShared: true,
      opens: 7 * 60,
      closes: 21 * 60,
      step: 30,
      longest: 120,
      dailyLimit: 2,
    },
  ),
  amenityOf(
    403,
    'Guest suite',
    1,
    ['A bed, a desk and a shower for visitors.', 'Un lit, un bureau et une douche pour vos visiteurs.'],
    {
      floor: '2',
      capacity: 2,
      maxGuests: 1,
      opens: 0,
      closes: 24 * 60,
      shortest: 120,
      longest: 720,
      step: 120,
    },
  ),
  amenityOf(
    404,
    'Roof terrace',
    1,
    ['Two barbecues and a view of the mountain.', 'Deux barbecues et une vue sur la montagne.'],
    { floor: '4', isOnline: false, closedOn: [1, 2], season: ['05-01', '10-31'] },
  ),
  amenityOf(405, 'Meeting room', 2, ['A screen and eight chairs.', 'Un écran et huit chaises.'], {
    capacity: 8,
    maxGuests: 7,
    opens: 8 * 60,
    closes: 18 * 60,
    closedOn: [0, 6],
    step: 30,
    shortest: 30,
  }),
  amenityOf(406, 'Sauna', 3, ['Dry heat after work.', 'Une chaleur sèche après le travail.'], {
    capacity: 4,
    maxGuests: 3,
    status: 'InActive',
    closedOn: [0, 1, 2, 3, 4, 5, 6],
  }),
  amenityOf(407, 'Workshop', 4, ['Tools for the maintenance team.', 'Les outils de l’équipe d’entretien.'], {
    isEmployeeOnly: true,
    capacity: 3,
    maxGuests: 0,
  }),
];

/** A reservation, or a closure. Its times are local and without a zone. */
interface Booking {
  id: number;
  type: 'Reservation' | 'ScheduledClosure';
  amenityId: number;
  /**
   * Written as "YYYY-MM-DDTHH:MM:00". The fixed width makes text order the same as time order, and
   * the comparisons with < and > below depend on that.
   */
  start: string;
  stop: string;
  isTimeRange: boolean;
  bookerType: string;
  /**
   * The id of a tenant when bookerType is 'Occupant', else the id of an employee. It isn't a
   * userId, unlike creatorId.
   */
  bookerId: number;
  guestNumber: number;
  /**
   * The company's decision, apart from the status that statusOf derives. 'Rejected' matters to
   * hasRoom, which then lets others have the time.
   */
  subStatus: string;
  isCancelled: boolean;
  /**
   * For a closure these are the public notes that tenants read.
   */
  notesToBooker: string;
  internalNotes: string;
  tags: string[];
  /**
   * A UTC time from toISOString, so it must not be compared with start or stop, which are local.
   */
  createdTime: string;
  creatorId: number;
}

/**
 * Cancelled bookings stay here with a flag. Entries are edited in place, and hasRoom recognises
 * the booking being changed by identity, so hand on the entry itself and not a copy.
 */
const bookings: Booking[] = [];

const at = (date: string, minutes: number) => `${date}T${clock(minutes)}:00`;
/**
 * Cut to the whole minute, in the same form as a booking's times so that the two can be compared
 * as text.
 */
const now = () => `${dayAgo(0)}T${new Date().toTimeString().slice(0, 5)}:00`;
const minutesBetween = (start: string, stop: string) => (Date.parse(stop) - Date.parse(start)) / 60_000;
/**
 * Goes through Date so that a stay may run past midnight: 22:00 plus 120 minutes becomes 00:00 of
 * the next day. The 'en-CA' locale is used for its YYYY-MM-DD dates.
 */
const later = (start: string, minutes: number) => {
  const stop = new Date(Date.parse(start) + minutes * 60_000);
  return at(stop.toLocaleDateString('en-CA'), stop.getHours() * 60 + stop.getMinutes());
};
/**
 * Splits the text on its digits, so "2025-03-09T18:30:00" gives month 3, day 9, hour 18 and minute
 * 30. The month counts from 1, and the seconds are set to 0.
 */
const toParts = (time: string) => {
  const [year, month, date, hour, minute] = time.match(/\d+/g)!.map(Number);
  return { year, month, day: date, hour, minute, second: 0 };
};
const dateOf = (time: string) => {
  const [year, month, day] = time.match(/\d+/g)!.map(Number);
  return { year, month, day };
};

/**
 * Stores the booking without checking anything; callers do that first. The values are spread over
 * the defaults, and a key that is present but undefined replaces its default too.
 */
function addBooking(values: Pick<Booking, 'amenityId' | 'start' | 'stop'> & Partial<Booking>) {
  const booking: Booking = {
    id: nextId(),
    type: 'Reservation',
    isTimeRange: false,
    bookerType: 'Occupant',
    bookerId: tenants[0]!.id,
    guestNumber: 0,
    subStatus: 'Pending',
    isCancelled: false,
    notesToBooker: '',
    internalNotes: '',
    tags: [],
    createdTime: new Date().toISOString(),
    creatorId: employees[0]!.userId,
    ...values,
  };
  bookings.push(booking);
  return booking;
}

/** Some weeks of parties, swims and meetings, around today. */
function addSeeds() {
  // One booking a day, from 18 days ago to 17 days ahead. Index 18 is today: 18 % 3 picks the
  // party room, which opens at 540, and 540 + 120 + 2 * 60 = 780 makes it 13:00, for one hour. The
  // remainders vary the rest, so the sample data comes out alike on each start, relative to today.
  for (let index = 0; index < 36; index++) {
    const amenity = [amenities[0]!, amenities[1]!, amenities[4]!][index % 3]!;
    const start = at(dayAgo(18 - index), amenity.opens + 120 + (index % 4) * 60);
    const isForStaff = index % 7 === 3;
    // The picks below reach the eighth tenant of building 1 and the ninth of building 2. With
    // fewer tenants there, reading the id would throw at start.
    const neighbours = tenants.filter((tenant) => buildingIdOf(tenant) === amenity.buildingId);
    addBooking({
      amenityId: amenity.id,
      start,
      stop: later(start, 60 + (index % 2) * 60),
      bookerType: isForStaff ? 'Employee' : 'Occupant',
      bookerId: isForStaff ? employees[index % 6]!.id : neighbours[index % 9]!.id,
      guestNumber: index % 4,
      subStatus: index % 11 === 5 ? 'None' : ['Confirmed', 'Pending', 'Confirmed', 'None'][index % 4]!,
      isCancelled: index % 11 === 5,
      notesToBooker: index % 5 === 0 ? 'The key is at the front desk.' : '',
    });
  }
  // Somebody always comes tomorrow.
  addBooking({
    amenityId: 401,
    start: at(dayAgo(-1), 18 * 60),
    stop: at(dayAgo(-1), 20 * 60),
    guestNumber: 3,
    subStatus: 'Confirmed',
    notesToBooker: 'The key is at the front desk.',
  });
  // The const assertion keeps 'ScheduledClosure' a literal type; as a plain string it wouldn't fit
  // Booking.
  const closure = { type: 'ScheduledClosure', subStatus: 'None', bookerType: 'Employee' } as const;
  const manager = { bookerId: employees[0]!.id };
  // Runs from yesterday to midnight at the start of the 32nd day ahead. The suite therefore shows
  // a closure in progress, and day 32 is the first that can be free again.
  addBooking({
    ...closure,
    ...manager,
    amenityId: 403,
    start: at(dayAgo(1), 0),
    stop: at(dayAgo(-32), 0),
    isTimeRange: true,
    notesToBooker: 'The suite gets a new floor.',
  });
  addBooking({
    ...closure,
    ...manager,
    amenityId: 402,
    start: at(dayAgo(-2), 7 * 60),
    stop: at(dayAgo(-2), 9 * 60),
    notesToBooker: 'The water is being tested.',
  });
}

/**
 * The order of the tests matters: a cancelled booking stays 'Cancelled' even after its time has
 * gone by. The end is exclusive, so a booking until 20:00 is 'Past' at 20:00 sharp.
 */
function statusOf({ isCancelled, start, stop }: Booking) {
  if (isCancelled) return 'Cancelled';
  if (stop <= now()) return 'Past';
  return start <= now() ? 'InProgress' : 'Upcoming';
}

// What is free

/** Whether an amenity has room from one time to another. A booking that is being changed doesn't stand in its own way. */
function hasRoom(amenity: Amenity, start: string, stop: string, guests: number, own?: Booking) {
  // Two bookings clash when each starts before the other stops. The comparisons are strict, so
  // 10:00 to 11:00 and 11:00 to 12:00 can stand side by side.
  const others = bookings.filter(
    (one) =>
      one !== own &&
      one.amenityId === amenity.id &&
      !one.isCancelled &&
      one.subStatus !== 'Rejected' &&
      one.start < stop &&
      one.stop > start,
  );
  // Without sharing, one overlapping booking is enough to say no. A closure does the same to a
  // shared amenity, however few people are there.
  if (!amenity.isShared || others.some(({ type }) => type === 'ScheduledClosure')) return !others.length;
  // The 1 is the booker, who isn't among the guests. In the pool, with a capacity of 4, a swimmer
  // with one guest makes 2; another with one guest brings it to 4 and fits, but with two guests it
  // would be 5. Everyone whose time touches the asked one is added up, even if they don't meet
  // each other.
  const people = others.reduce((sum, { guestNumber }) => sum + 1 + guestNumber, 0);
  return people + 1 + guests <= amenity.capacity;
}

/**
 * Both ends are included. The pool has (120 - 60) / 30 + 1 = 3 choices: 60, 90 and 120 minutes.
 */
const durationsOf = ({ shortest, longest, step }: Amenity) =>
  Array.from({ length: Math.floor((longest - shortest) / step) + 1 }, (_, index) => shortest + index * step);

/**
 * Compares "MM-DD" as text, with both ends included. The first day must not come after the last
 * within the calendar year: a season from November to March would match no date.
 */
const isInSeason = ({ season }: Amenity, date: string) =>
  !season || (season[0] <= date.slice(5) && date.slice(5) <= season[1]);

/**
 * The heart of the calendar: isFree, monthOf and dayOf all rest on it. It returns minutes after
 * midnight, and an empty list when the day is closed, out of season, past or too far ahead.
 */
function startsOf(amenity: Amenity, date: string, duration: number, guests = 0, own?: Booking) {
  // The T00:00 makes Date read local time. A bare date is read as UTC, which would give the day
  // before anywhere west of Greenwich.
  const weekday = new Date(`${date}T00:00`).getDay();
  if (amenity.closedOn.includes(weekday) || !isInSeason(amenity, date)) return [];
  if (date < dayAgo(0) || date > dayAgo(-HORIZON)) return [];
  const starts: number[] = [];
  // The whole stay must fit before closing. Four hours in the party room can start at 18:00 at the
  // latest, since 1080 + 240 = 1320, which is 22:00.
  for (let minutes = amenity.opens; minutes + duration <= amenity.closes; minutes += amenity.step) {
    const start = at(date, minutes);
    // A start in the current minute is already too late, as in timeFrom, so the form isn't offered
    // a time that would be refused.
    if (start > now() && hasRoom(amenity, start, later(start, duration), guests, own)) starts.push(minutes);
  }
  return starts;
}

/**
 * Asks for the least there is, the shortest stay without guests. A day that counts as free may
 * still have no start for a longer stay or a bigger party.
 */
const isFree = (amenity: Amenity, date: string, own?: Booking) =>
  startsOf(amenity, date, amenity.shortest, 0, own).length > 0;
/**
 * Looks at today and the 74 days after it, and gives undefined when none of them is free.
 */
const firstFreeDay = (amenity: Amenity) =>
  Array.from({ length: HORIZON }, (_, index) => dayAgo(-index)).find((date) => isFree(amenity, date));

/**
 * Takes a month from 1 to 12. Day 0 of the following month is the last day of this one, so (2024,
 * 2, 0) gives 29 days; building each date needs month - 1, because Date counts months from 0.
 */
const monthOf = (amenity: Amenity, year: number, month: number, own?: Booking) => ({
  availableDays: Array.from({ length: new Date(year, month, 0).getDate() }, (_, index) =>
    new Date(year, month - 1, index + 1).toLocaleDateString('en-CA'),
  )
    .filter((date) => isFree(amenity, date, own))
    .map((date) => `${date}T00:00:00`),
});

/**
 * Lists one option for each duration and, when guests count, for each number of them from 0 to
 * maxGuests. The party room has 4 durations and 6 guest numbers, so 24 options, each with its own
 * start times. A closure has no guests and gets one option for each duration.
 */
const dayOf = (amenity: Amenity, date: string, withGuests: boolean, own?: Booking) => ({
  availableReservationOptions: durationsOf(amenity).flatMap((duration) =>
    Array.from({ length: withGuests ? amenity.maxGuests + 1 : 1 }, (_, guestNumber) => ({
      duration,
      ...(withGuests && { guestNumber }),
      possibleStartTimes: startsOf(amenity, date, duration, guestNumber, own).map((startTimeInMinutes) => ({
        startTimeInMinutes,
      })),
    })),
  ),
});

// Who sees what

const tenantOf = ({ UserId }: Claims) => tenants.find(({ userId }) => userId === UserId);
/**
 * Null when the tenant or the unit isn't found. No amenity has a null building, so offeredTo then
 * gives such a tenant an empty list.
 */
const buildingIdOf = (tenant?: { unitId: number }) =>
  byId(units as Space[], tenant?.unitId)?.buildingId ?? null;
const offeredTo = (user: Claims) =>
  isTenant(user)
    ? amenities.filter(
        ({ buildingId, isEmployeeOnly }) => !isEmployeeOnly && buildingId === buildingIdOf(tenantOf(user)),
      )
    : amenities;
/**
 * Searches what the caller is offered and not the whole table, so a tenant gets the same 404 for
 * another building's amenity as for an id that doesn't exist. The callers use the result at once
 * and rely on refuse not returning.
 */
const findAmenity = (user: Claims, id: unknown) =>
  byId(offeredTo(user), id) ?? refuse(404, 'This amenity does not exist.');

const buildingOf = ({ buildingId }: Amenity) => byId(buildings, buildingId)!;
const addressOf = (amenity: Amenity) => {
  const { address, city } = buildingOf(amenity);
  return `${address}, ${city}`;
};
const pictureOf = ({ id, name }: Amenity) => ({
  id,
  url: drawnPicture(name),
  previewUrl: drawnPicture(name),
});
/**
 * The second picture needs an id of its own. Adding 1000 turns 401 into 1401, clear of the
 * amenities' ids.
 */
const picturesOf = (amenity: Amenity) => [
  pictureOf(amenity),
  { id: amenity.id + 1000, url: drawnPicture(`${amenity.name} at night`) },
];
const placeOf = (amenity: Amenity) => ({
  location: buildingOf(amenity).name,
  locationSpace: amenity.locationSpace || null,
  locationFloorName: amenity.floor,
});

/**
 * Makes one key for each weekday, meant to be spread into an answer. The hours are the same on
 * each day; closedOn decides which days are enabled.
 */
const weekOf = ({ closedOn, opens, closes }: Amenity) =>
  Object.fromEntries(
    WEEKDAYS.map((name, index) => [
      name,
      {
        isEnable: !closedOn.includes(index),
        isOpenAllDayLong: opens === 0 && closes === 1440,
        startTimeInMinutes: opens,
        endTimeInMinutes: closes,
      },
    ]),
  );

/** The two ends of a season: "May 1" and "October 31". */
const seasonOf = ({ season }: Amenity, language = 'en') =>
  season?.map((day) =>
    new Date(`2024-${day}T00:00`).toLocaleDateString(language, { month: 'long', day: 'numeric' }),
  );

/**
 * The row for staff. availablePeriod reads like "May 1 - October 31"; seasonOf gives undefined
 * without a season, and the year-round text steps in.
 */
const amenityRow = (amenity: Amenity, language?: string) => ({
  id: amenity.id,
  amenityStatus: amenity.status,
  amenityNickName: amenity.name,
  ...placeOf(amenity),
  availableToBuildings: [buildingOf(amenity).name],
  availableToUserType: amenity.isEmployeeOnly ? 'EmployeeOnly' : 'EmployeeAndOccupant',
  multipleAttendersCapacity: amenity.capacity,
  isBookable: amenity.status === 'Active',
  occupantBookable: amenity.isOnline && !amenity.isEmployeeOnly,
  availablePeriod:
    seasonOf(amenity, language)?.join(' - ') ?? inLanguage(['Year-round', 'Toute l’année'], language),
  amenityImage: pictureOf(amenity),
  isFeatured: amenity.id === 401,
});

/**
 * The page for staff, with both languages side by side because they edit both. Contact details are
 * filled in just for amenities that can't be booked online. Without a rule the two rule fields are
 * undefined and drop out of the JSON.
 */
const amenityForCompany = (amenity: Amenity) => ({
  id: amenity.id,
  amenityNickName: amenity.name,
  ...weekOf(amenity),
  amenityImages: picturesOf(amenity),
  locationAddress: { addressLocation: addressOf(amenity) },
  descriptionEn: amenity.description[0],
  descriptionFr: amenity.description[1],
  visibleBuildingIds: [amenity.buildingId],
  availableBuildings: buildings.map(({ id, name, address }) => ({ id, name, address })),
  isAvailableAllYearRound: !amenity.season,
  multipleAttendersCapacity: amenity.capacity,
  isBookable: amenity.status === 'Active',
  maximumGuestsPerBooker: amenity.maxGuests,
  bookableTenantType: amenity.isEmployeeOnly ? null : 'ResidentialAndCommercial',
  isBookableFromTenantPortal: amenity.isOnline,
  tenantReservationEmail: amenity.isOnline ? null : employees[0]!.email,
  tenantReservationPhoneNumber: amenity.isOnline ? null : employees[0]!.phone,
  allowTenantReservationByTicket: !amenity.isOnline,
  minimumReservationDurationInMinutes: amenity.shortest,
  maximumReservationDurationInMinutes: amenity.longest,
  reservationRuleEn: amenity.rule?.[0],
  reservationRuleFr: amenity.rule?.[1],
});

/**
 * Looks at how the language header begins: "fr-CA,en" gives French, and "en-CA,fr" gives English.
 * Anything else, or no header, falls back to English, and null texts give undefined.
 */
const inLanguage = (texts: [string, string] | null, language = 'en') =>
  texts?.[language.startsWith('fr') ? 1 : 0];

/**
 * Closures that are running now are kept, since just those that have ended are dropped. The
 * soonest comes first.
 */
const closuresOf = ({ id }: Amenity) =>
  bookings
    .filter(
      (one) =>
        one.amenityId === id && one.type === 'ScheduledClosure' && !one.isCancelled && one.stop > now(),
    )
    .toSorted((a, b) => (a.start < b.start ? -1 : 1))
    .map(({ start, stop, notesToBooker }) => ({
      startTimeDto: toParts(start),
      endTimeDto: toParts(stop),
      publicNotes: notesToBooker,
    }));

/** What the list and the page of a tenant's amenity have in common. */
function tenantAmenityBase(amenity: Amenity, language?: string) {
  // Without a season there is nothing to take apart, so the empty list leaves both undefined and
  // they are sent as null.
  const [first, last] = seasonOf(amenity, language) ?? [];
  return {
    id: amenity.id,
    amenityName: amenity.name,
    amenityStatus: amenity.status,
    ...placeOf(amenity),
    ...weekOf(amenity),
    availablePeriodStartMonthDay: first ?? null,
    availablePeriodStopMonthDay: last ?? null,
    isBookable: amenity.status === 'Active' && amenity.isOnline,
  };
}

const tenantAmenityRow = (amenity: Amenity, language?: string) => ({
  ...tenantAmenityBase(amenity, language),
  isAvailableAllYearRound: !amenity.season,
  isBookableFromTenantPortal: amenity.status === 'Active' && amenity.isOnline,
  allowTenantReservationByEmail: !amenity.isOnline,
  tenantReservationEmail: employees[0]!.email,
  allowTenantReservationByPhone: !amenity.isOnline,
  tenantReservationPhoneNumber: employees[0]!.phone,
  allowTenantReservationByTicket: !amenity.isOnline,
  allowTenantReservationByExternalLink: false,
  externalLinkUrl: null,
  amenityImage: pictureOf(amenity),
});

const amenityForTenant = (amenity: Amenity, language?: string) => ({
  ...tenantAmenityBase(amenity, language),
  amenityImages: picturesOf(amenity),
  scheduledClosures: closuresOf(amenity),
  multipleAttendersCapacity: amenity.capacity,
  description: inLanguage(amenity.description, language),
  reservationRule: inLanguage(amenity.rule, language),
});

/**
 * Tenants and employees are looked up in separate lists, so bookerType has to be read before
 * bookerId means anything.
 */
const bookerOf = ({ bookerType, bookerId }: Booking) =>
  bookerType === 'Occupant' ? byId(tenants, bookerId) : byId(employees, bookerId);

/**
 * The last four digits, for people to read: 12345 becomes "2345". Two bookings may share it, so
 * look bookings up by id.
 */
const numberOf = ({ id }: Booking) => String(id).slice(-4);

/**
 * The flat row that the staff list filters and sorts by. createdBy is searched among employees by
 * userId, so it is left out when no employee has that userId.
 */
function bookingRow(booking: Booking) {
  const amenity = byId(amenities, booking.amenityId)!;
  return {
    id: booking.id,
    status: statusOf(booking),
    reservationNumber: numberOf(booking),
    subStatus: booking.subStatus,
    reservationType: booking.type,
    amenityName: amenity.name,
    ...placeOf(amenity),
    bookerName: bookerOf(booking)?.name,
    bookerType: booking.bookerType,
    attendersTotalNumber: 1 + booking.guestNumber,
    startTime: booking.start,
    stopTime: booking.stop,
    // The app asks in seconds of the wall clock: noon belongs to the day in every zone.
    reservationDate: `${booking.start.slice(0, 10)}T12:00:00Z`,
    durationInMinutes: minutesBetween(booking.start, booking.stop),
    createdOn: booking.createdTime,
    createdBy: employees.find(({ userId }) => userId === booking.creatorId)?.name,
  };
}

const tenantBookingRow = (booking: Booking) => {
  const amenity = byId(amenities, booking.amenityId)!;
  return {
    id: booking.id,
    status: statusOf(booking),
    subStatus: booking.subStatus,
    reservationNumber: numberOf(booking),
    amenityName: amenity.name,
    ...placeOf(amenity),
    buildingName: buildingOf(amenity).name,
    locationAddress: addressOf(amenity),
    guestNumber: booking.guestNumber,
    startTimeDto: toParts(booking.start),
    stopTimeDto: toParts(booking.stop),
    amenityImage: pictureOf(amenity),
  };
};

/**
 * Takes the texts and isBookable from amenityForTenant, so that language and availability are
 * decided the same way on both pages. cancellable turns false once the booking begins.
 */
function bookingForTenant(booking: Booking, language?: string) {
  const amenity = byId(amenities, booking.amenityId)!;
  const { description, reservationRule, isBookable } = amenityForTenant(amenity, language);
  return {
    ...tenantBookingRow(booking),
    amenityId: amenity.id,
    cancellable: statusOf(booking) === 'Upcoming',
    occupantBookable: isBookable,
    notesToBooker: booking.notesToBooker,
    description,
    reservationRule,
  };
}

/** The free times around a booking, whose own time counts as free. */
function timesAround(booking: Booking, withGuests: boolean) {
  const amenity = byId(amenities, booking.amenityId)!;
  // Splitting "2025-03-09T10:00:00" on the dashes gives 2025, 3 and a rest that isn't a number,
  // which is why just two are taken.
  const [year, month] = booking.start.split('-').map(Number) as [number, number];
  return {
    month: monthOf(amenity, year, month, booking),
    day: dayOf(amenity, booking.start.slice(0, 10), withGuests, booking),
  };
}

/**
 * Carries all the edit form needs in one answer: the present values, the choices, and the free
 * times of its month and day. These are reckoned as if the booking weren't there, so its own slot
 * can be offered if it still lies ahead.
 */
function bookingForCompany(booking: Booking, language?: string) {
  const { month, day } = timesAround(booking, true);
  return {
    id: booking.id,
    amenityId: booking.amenityId,
    currentAmenityInfo: optionsOf(byId(amenities, booking.amenityId)!, language),
    currentAmenityInfoMonthly: month,
    currentAmenityInfoDaily: { reservationDate: dateOf(booking.start), timeZoneName: TIME_ZONE, ...day },
    bookerType: booking.bookerType,
    bookerId: booking.bookerId,
    guestNumber: booking.guestNumber,
    startTimeDto: toParts(booking.start),
    durationInMinutes: minutesBetween(booking.start, booking.stop),
    notesToBooker: booking.notesToBooker,
    internalNotes: booking.internalNotes,
    subStatus: booking.subStatus,
    tags: booking.tags,
    availableTags: tagsInUse(),
  };
}

function closureForCompany(booking: Booking) {
  const { month, day } = timesAround(booking, false);
  return {
    id: booking.id,
    amenityId: booking.amenityId,
    currentAmenityInfo: closureOptionsOf(byId(amenities, booking.amenityId)!),
    currentAmenityInfoMonthly: month,
    currentAmenityInfoDaily: day,
    timeZoneName: TIME_ZONE,
    isTimeRange: booking.isTimeRange,
    startTimeDto: toParts(booking.start),
    stopTimeDto: toParts(booking.stop),
    durationInMinutes: minutesBetween(booking.start, booking.stop),
    publicNotes: booking.notesToBooker,
    internalNotes: booking.internalNotes,
    tags: booking.tags,
    availableTags: tagsInUse(),
  };
}

/** The reservations of a tenant: those to come, the next one first, or the others, the last one first. */
export function tenantReservations(userId: number, isPast = false) {
  const tenant = tenants.find((one) => one.userId === userId);
  // An unknown user gets an empty list. The comparison with isPast makes two halves of one test,
  // so each reservation is in exactly one of the lists. Sorting makes a new array, so reversing it
  // below leaves bookings in order.
  const own = bookings
    .filter(
      (one) =>
        one.type === 'Reservation' && one.bookerType === 'Occupant' && !!tenant && one.bookerId === tenant.id,
    )
    .filter((one) => ['Past', 'Cancelled'].includes(statusOf(one)) === isPast)
    .toSorted((a, b) => (a.start < b.start ? -1 : 1));
  return (isPast ? own.reverse() : own).map(tenantBookingRow);
}

/** How an amenity can be closed. */
const closureOptionsOf = (amenity: Amenity) => ({
  id: amenity.id,
  amenityName: amenity.name,
  buildingName: buildingOf(amenity).name,
  locationAddress: addressOf(amenity),
  amenityImage: pictureOf(amenity),
  reservationDurationIncrementInMinutes: amenity.step,
  minimumReservationDurationInMinutes: amenity.shortest,
  maximumReservationDurationInMinutes: amenity.longest,
});

/** How it can be booked. */
const optionsOf = (amenity: Amenity, language?: string) => {
  // When no day is free the key is left out altogether, because spreading undefined adds nothing.
  const first = firstFreeDay(amenity);
  return {
    ...closureOptionsOf(amenity),
    ...placeOf(amenity),
    ...(first && { earliestReservationDate: dateOf(first) }),
    availableEmployees: employees.map(({ id, name }) => ({ id, name })),
    bookerTypeOptions: amenity.isEmployeeOnly ? ['Employee'] : ['Employee', 'Occupant'],
    isGuestsAllowed: amenity.maxGuests > 0,
    maximumGuestsPerBooker: amenity.maxGuests,
    reservationRule: inLanguage(amenity.rule, language),
  };
};

/**
 * The fixed tags come first, then those found on bookings, cancelled ones included. The Set drops
 * repeats and keeps that order.
 */
const tagsInUse = () => [...new Set([...TAGS, ...bookings.flatMap(({ tags }) => tags)])];

// What the forms send

interface ReservationBody extends Row {
  startTimeDto: DateParts;
  durationInMinutes: number;
  guestNumber: number;
}

/** The time of a reservation, which must still be free. */
function timeFrom(amenity: Amenity, body: ReservationBody, own?: Booking) {
  const start = fromParts(body.startTimeDto)!;
  const stop = later(start, body.durationInMinutes);
  // Lets somebody save new notes on a booking that has already begun: at 10:30 a start of 10:00
  // would otherwise be refused as past. Changing the time or the number of guests brings the check
  // back.
  const isSame = own?.start === start && own.stop === stop && own.guestNumber === body.guestNumber;
  // Written as a negation so that a missing duration or NaN is refused as well; a test for <= 0
  // would let both through.
  if (!(body.durationInMinutes > 0)) refuse(400, 'Please choose how long you stay.');
  if (!isSame && (start <= now() || !hasRoom(amenity, start, stop, body.guestNumber, own)))
    refuse(400, 'Somebody else has just booked this time.');
  return { start, stop, guestNumber: body.guestNumber };
}

/**
 * Checks first and stores last, so a refused reservation leaves no trace.
 */
function reserve(user: Claims, body: ReservationBody) {
  const amenity = findAmenity(user, body.amenityId);
  const tenant = tenantOf(user);
  const time = timeFrom(amenity, body);
  // Counts by the day a booking starts on, and cancelled ones give their place back. With the
  // pool's limit of 2, the third booking that starts on the same day is refused.
  const sameDay = bookings.filter(
    (one) =>
      one.amenityId === amenity.id &&
      one.bookerType === 'Occupant' &&
      one.bookerId === tenant?.id &&
      !one.isCancelled &&
      one.start.slice(0, 10) === time.start.slice(0, 10),
  );
  if (tenant && amenity.dailyLimit && sameDay.length >= amenity.dailyLimit)
    refuse(400, 'The daily limit is reached.', 'AmenityReservationExceedDailyLimit');
  // For a tenant, the booker and 'Pending' are set here whatever the body says. Staff choose the
  // booker and the confirmation status themselves.
  return addBooking({
    ...time,
    amenityId: amenity.id,
    notesToBooker: body.notesToBooker,
    bookerType: tenant ? 'Occupant' : body.bookerType,
    bookerId: tenant?.id ?? body.bookerId,
    subStatus: tenant ? 'Pending' : body.confirmationStatus,
    internalNotes: body.internalNotes ?? '',
    tags: body.tags ?? [],
    creatorId: user.UserId,
  });
}

/** What a closure becomes, and the reservations that fall victim to it. */
function closureFrom(body: Row) {
  const [start, stop] = [fromParts(body.startTimeDto)!, fromParts(body.stopTimeDto)!];
  // Must come before the loop, which changes bookings at once: a closure with its ends swapped
  // must not cancel anything.
  if (stop <= start) refuse(400, 'The closure must end after it begins.');
  // Uses the same overlap test as hasRoom, so a reservation that ends as the closure begins
  // survives. One in progress is cancelled, and one that is past is left as it was. Moving or
  // cancelling the closure later doesn't bring them back.
  for (const one of bookings)
    if (
      one.type === 'Reservation' &&
      one.amenityId === body.amenityId &&
      one.start < stop &&
      one.stop > start &&
      statusOf(one) !== 'Past'
    )
      Object.assign(one, { isCancelled: true, subStatus: 'None' });
  const { isTimeRange, publicNotes, internalNotes, tags } = body;
  // The amenity isn't part of the result: a new closure gets it from its caller, and a changed one
  // keeps the one it has.
  return { start, stop, isTimeRange, notesToBooker: publicNotes, internalNotes, tags };
}

function addAmenityPaths(api: Hono) {
  addList(api, 'Amenities', {
    rows: (user, _params, language) =>
      offeredTo(user).map(
        (one): Row => (isTenant(user) ? tenantAmenityRow(one, language) : amenityRow(one, language)),
      ),
    columns: {
      amenityNickName: chip,
      location: chip,
      amenityStatus: pickOne,
      availableToUserType: pickOne,
      multipleAttendersCapacity: amount,
      availableToBuildings: names,
      isBookable: { typeName: 'boolean', filterable: true },
    },
  });
  addRecord(api, 'Amenities', {
    rows: offeredTo,
    // Tenants get the texts in their own language and the coming closures; staff get both
    // languages and the settings.
    details: (amenity, user, c) =>
      isTenant(user)
        ? amenityForTenant(amenity, c.req.header('Accept-Language'))
        : amenityForCompany(amenity),
    permissions: (_amenity, user) => ({ canCreateReservations: !isTenant(user) }),
  });
}

function addReservationPaths(api: Hono) {
  addList(api, 'AmenityReservations', {
    // Tenants get nothing here and use the two TenantView lists below. Cancelled bookings appear
    // on request, and the latest start comes first.
    rows: (user, { isShowCancelledItem }) =>
      isTenant(user)
        ? []
        : bookings
            .map(bookingRow)
            .filter(({ status }) => isShowCancelledItem || status !== 'Cancelled')
            .toSorted((a, b) => (a.startTime > b.startTime ? -1 : 1)),
    columns: {
      amenityName: chip,
      bookerName: chip,
      reservationNumber: text,
      location: choice,
      reservationType: pickOne,
      bookerType: pickOne,
      status: pickOne,
      subStatus: pickOne,
      attendersTotalNumber: amount,
      reservationDate: day,
    },
    permissions: {
      canCreateOccupantReservations: true,
      canCreateEmployeeReservations: true,
      canCreateScheduledClosures: true,
      canEditReservations: true,
      canEditScheduledClosures: true,
    },
  });
  for (const place of ['Current', 'Past'])
    addList(api, `AmenityReservations/TenantView/${place}`, {
      rows: ({ UserId }) => tenantReservations(UserId, place === 'Past'),
    });

  // Staff see all bookings of the type, a tenant just their own. The cancel paths search in it
  // too, so another tenant's booking isn't found there.
  const mine = (user: Claims, type: Booking['type']) =>
    bookings.filter(
      (one) =>
        one.type === type &&
        (!isTenant(user) || (one.bookerType === 'Occupant' && one.bookerId === tenantOf(user)?.id)),
    );
  const canChange = (booking: Booking) => ['Upcoming', 'InProgress'].includes(statusOf(booking));

  addRecord(api, 'AmenityReservations', {
    rows: (user) => mine(user, 'Reservation'),
    details: (booking, user, c) =>
      isTenant(user)
        ? bookingForTenant(booking, c.req.header('Accept-Language'))
        : bookingForCompany(booking, c.req.header('Accept-Language')),
    // General information such as notes stays editable after the booking has ended, while the time
    // doesn't. timeFrom plays its part by accepting an unchanged time.
    permissions: (booking, user) => ({
      canEditReservationDetail: !isTenant(user) && canChange(booking),
      canEditReservationGeneralInfo: !isTenant(user),
      canCancelReservation: !isTenant(user) && canChange(booking),
      canViewTags: !isTenant(user),
      canCreateTags: !isTenant(user),
    }),
    // timeFrom comes first, so a refusal leaves the booking untouched. The body must carry the
    // time even when just the notes change, and a field it leaves out is overwritten with
    // undefined.
    change(booking, body) {
      const { notesToBooker, internalNotes, tags, confirmationStatus: subStatus } = body;
      const time = timeFrom(byId(amenities, booking.amenityId)!, body, booking);
      Object.assign(booking, time, { notesToBooker, internalNotes, tags, subStatus });
    },
  });
  addRecord(api, 'AmenityReservations/ScheduledClosures', {
    rows: (user) => (isTenant(user) ? [] : mine(user, 'ScheduledClosure')),
    details: closureForCompany,
    permissions: (booking) => ({
      canEditScheduledClosureDetail: canChange(booking),
      canEditScheduledClosureGeneralInfo: true,
      canCancelScheduledClosure: canChange(booking),
      canViewTags: true,
      canCreateTags: true,
    }),
    // Runs closureFrom again, so reservations inside the new time are cancelled as well.
    change: (booking, body) => void Object.assign(booking, closureFrom(body)),
  });

  api.post('/AmenityReservations', async (c) => c.json({ id: reserve(whoAsks(c), await c.req.json()).id }));
  api.post('/AmenityReservations/ScheduledClosures', async (c) => {
    // Has to stand before closureFrom, which cancels reservations as soon as it runs.
    needManager(c);
    const body = await c.req.json();
    const { id } = addBooking({
      ...closureFrom(body),
      type: 'ScheduledClosure',
      amenityId: body.amenityId,
      subStatus: 'None',
      bookerType: 'Employee',
      bookerId: employees.find(({ userId }) => userId === whoAsks(c).UserId)!.id,
      creatorId: whoAsks(c).UserId,
    });
    return c.json({ id });
  });
  // Each path searches its own type, so the id of a closure isn't found on the path for
  // reservations.
  for (const [path, type] of [
    ['/AmenityReservations/action/Cancel/:id', 'Reservation'],
    ['/AmenityReservations/ScheduledClosures/action/Cancel/:id', 'ScheduledClosure'],
  ] as const)
    api.post(path, (c) => {
      const booking = byId(mine(whoAsks(c), type), c.req.param('id'));
      // An unknown id, somebody else's booking and one that is over or already cancelled all get
      // the same answer.
      if (!booking || !canChange(booking)) refuse(400, 'This can’t be cancelled any more.');
      // The entry is flagged and not removed. hasRoom skips it from then on, so its time is free
      // at once.
      Object.assign(booking!, { isCancelled: true, subStatus: 'None' });
      return c.json({});
    });
}

function addCreateOptions(api: Hono) {
  for (const base of ['/AmenityReservations', '/AmenityReservations/ScheduledClosures']) {
    // Tells the two forms apart. Closures have no guests, booker or confirmation status to choose.
    const isForGuests = base === '/AmenityReservations';
    api.get(`${base}/CreateOptions`, (c) =>
      c.json({
        data: {
          availableAmenities: offeredTo(whoAsks(c)).map((amenity) => ({
            id: amenity.id,
            amenityName: amenity.name,
            location: buildingOf(amenity).name,
          })),
          ...(isForGuests && { confirmationStatusOptions: ['Pending', 'Confirmed'] }),
          availableTags: tagsInUse(),
        },
      }),
    );
    api.get(`${base}/CreateOptions/Amenity/:id`, (c) => {
      const amenity = findAmenity(whoAsks(c), c.req.param('id'));
      const { year, month } = c.req.query();
      // One path gives two answers: with a year in the query the free days of that month, without
      // it the choices for the form.
      if (year)
        return c.json({
          data: { timeZoneName: TIME_ZONE, ...monthOf(amenity, Number(year), Number(month)) },
        });
      return c.json({
        data: isForGuests ? optionsOf(amenity, c.req.header('Accept-Language')) : closureOptionsOf(amenity),
      });
    });
    api.get(`${base}/CreateOptions/Amenity/:id/Daily`, (c) => {
      const { year, month, day: date } = c.req.query();
      // Pads the date and rolls it over where needed: month 3 and day 9 become "-03-09", and April
      // 31 becomes May 1. startsOf compares dates as text and needs the two digits.
      const chosen = new Date(Number(year), Number(month) - 1, Number(date)).toLocaleDateString('en-CA');
      return c.json({ data: dayOf(findAmenity(whoAsks(c), c.req.param('id')), chosen, isForGuests) });
    });
  }
  api.get('/AmenityReservations/CreateOptions/Tenants/:id', (c) => {
    needManager(c);
    // The form picks the amenity first, then gets the active tenants of its building. The
    // languages just alternate through the filtered list, starting with French.
    const { buildingId } = findAmenity(whoAsks(c), c.req.param('id'));
    return c.json({
      list: tenants
        .filter((tenant) => tenant.isActive && buildingIdOf(tenant) === buildingId)
        .map((tenant, index) => ({
          id: tenant.id,
          name: tenant.name,
          language: index % 2 ? 'en' : 'fr',
          unitName: byId(units as Space[], tenant.unitId)?.name,
        })),
    });
  });
}

/** Rooms to book, who has booked them, and when they are closed. */
export function addAmenities(api: Hono) {
  // A second call would add the sample bookings again. Hono tries handlers in the order they are
  // registered, so the fixed CreateOptions paths come ahead of any later path with a parameter in
  // that place.
  addSeeds();
  addCreateOptions(api);
  addReservationPaths(api);
  addAmenityPaths(api);
}
