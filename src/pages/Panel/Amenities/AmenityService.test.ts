import { Alert } from 'react-native';
import { DataService } from '#/frame/DataService';
import { startSession, storeLogin } from '#/network/credentials';
import { recordBodies } from '#/network/writes';
import { createToken } from '../../../../sample-server/session';
import { askServer, connectSample, setOnline } from '../../../../test/sampleServer';
import { AmenityService } from './AmenityService';
import { reservationBody, toValues, updatedReservation } from './Booking/reservationForm';
import type { ReservationRow } from './Reservation';
import { Reservation } from './Reservation';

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
