import { DataService } from '#/frame/DataService';
import { startSession, storeLogin } from '#/network/credentials';
import { createToken } from '../../../../sample-server/session';
import { connectSample, setOnline } from '../../../../test/sampleServer';
import { AmenityService } from './AmenityService';
import { reservationBody, toValues } from './Booking/reservationForm';
import type { ReservationRow } from './Reservation';
import { Reservation } from './Reservation';

connectSample();

test('a reservation that is moved without a connection shows its new time in the list, too', async () => {
  const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  const service = new DataService<ReservationRow>(Reservation);
  const { list } = await service.sync();
  const { id } = list.find((row) => row.reservationType === 'Reservation')!;
  const { data } = await service.syncDetails(id);

  setOnline(false);
  const shown = toValues(data);
  const bodyOf = (values: typeof shown) => reservationBody(values, values, data.bookerId)!;
  const moved = { ...shown, day: '2027-02-03', start: 600, duration: 90 };
  await AmenityService.amenityReservationUpdate(id, bodyOf(shown), bodyOf(moved));
  expect((await service.hydrate()).list.find((row) => row.id === id)).toMatchObject({
    startTime: '2027-02-03T10:00:00',
    stopTime: '2027-02-03T11:30:00',
  });
});
