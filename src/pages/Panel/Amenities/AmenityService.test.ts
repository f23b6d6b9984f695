import { Alert } from 'react-native';
import { DataService } from '#/frame/DataService';
import { startSession, storeLogin } from '#/network/credentials';
import { recordBodies } from '#/network/writes';
import { createToken } from '../../../../sample-server/session';
import { askServer, connectSample, setOnline } from '../../../../test/sampleServer';
import { AmenityService } from './AmenityService';
import type { ClosureValues } from './Booking/closureForm';
import { closureRequest, emptyClosure, toClosureValues, updatedClosure } from './Booking/closureForm';
import { reservationBody, toValues, updatedReservation } from './Booking/reservationForm';
import type { ReservationRow } from './Reservation';
import { Reservation, ScheduledClosure } from './Reservation';

connectSample();
const service = new DataService<ReservationRow>(Reservation);

beforeAll(async () => {
  const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
});

/** Makes a change that waits for the connection. */
async function changeOffline(changes: Partial<ReturnType<typeof toValues>>) {
  const { list } = await service.sync();
  const { id } = list.find((row) => row.reservationType === 'Reservation')!;
  const { data } = await service.syncDetails(id);
  const shown = toValues(data);
  const bodyOf = (values: typeof shown) => reservationBody(values, values, data.bookerId)!;
  setOnline(false);
  await AmenityService.amenityReservationUpdate(id, bodyOf(shown), bodyOf({ ...shown, ...changes }));
  return { id, bodyWith: (others: typeof changes) => bodyOf({ ...shown, ...others }) };
}

test('a reservation that is moved without a connection shows its new time in the list, too', async () => {
  const { id } = await changeOffline({ day: '2027-02-03', start: 600, duration: 90 });
  expect((await service.hydrate()).list.find((row) => row.id === id)).toMatchObject({
    startTime: '2027-02-03T10:00:00',
    stopTime: '2027-02-03T11:30:00',
  });
});

test.each(['internalNotes', 'notesToBooker'])(
  'a plain note that a colleague has written on, too, shows their lines as lines: %s',
  async (note) => {
    const { id, bodyWith } = await changeOffline({ [note]: 'Bring the key' });
    await askServer(`/AmenityReservations/${id}`, bodyWith({ [note]: 'Paid' }));
    expect((await service.syncDetails(id)).data[note]).toBe('Paid\nBring the key');
  },
);

test('who writes both notes of a reservation is asked about the one that a colleague has changed', async () => {
  setOnline(true);
  Object.assign(recordBodies, { updatedReservation });
  const ask = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons?.[0].onPress?.();
  });
  const { list } = await service.sync();
  const { id } = list.findLast((row) => row.reservationType === 'Reservation')!;
  const { data } = await service.syncDetails(id);
  const bodyWith = (notes: object) => {
    const values = { ...toValues(data), ...notes };
    return reservationBody(values, values, data.bookerId)!;
  };
  await askServer(`/AmenityReservations/${id}`, bodyWith({ notesToBooker: 'The pool is cold' }));
  const own = { internalNotes: 'Paid', notesToBooker: 'Bring a towel' };
  const save = AmenityService.amenityReservationUpdate(id, bodyWith({}), bodyWith(own));
  await expect(save).rejects.toThrow('Not saved');
  expect(ask.mock.lastCall![1]).toBe('The pool is cold');
});

test('a closure that is moved again before its news have come causes no question about the first move', async () => {
  Object.assign(recordBodies, { updatedClosure });
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0].onPress?.());
  const closures = new DataService(ScheduledClosure);
  const bodyOf = (values: ClosureValues) => closureRequest(values, values)!.body;
  const { amenityId } = (await service.syncDetails((await service.sync()).list[0].id)).data;
  const closure = { ...emptyClosure, amenityId, startDate: '2027-03-01', endDate: '2027-03-02' };
  const { id }: any = await AmenityService.amenityReservationClosureCreate(bodyOf(closure));
  await closures.syncDetails(id);
  const moveEnd = async (endDate: string) => {
    const shown = toClosureValues((await closures.getDetails(id)).data);
    await AmenityService.amenityReservationClosureUpdate(id, bodyOf(shown), bodyOf({ ...shown, endDate }));
  };
  await moveEnd('2027-03-03');
  const { data: guess } = await closures.getDetails(id);
  await closures.syncDetails(id);
  await closures.updateDetails(id, () => guess);
  // Whoever is asked says no here.
  await moveEnd('2027-03-04');
  expect((await closures.syncDetails(id)).data.stopTimeDto).toMatchObject({ day: 4 });
});
