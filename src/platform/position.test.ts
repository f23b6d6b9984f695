import { buildGeolocationData } from './position';

test('a position report tells the local time and never a speed below zero', () => {
  jest.useFakeTimers({ now: 1700000000400 });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  const coords = { latitude: 45.5, longitude: -73.6, altitude: null, accuracy: 12, speed: -1 };
  expect(buildGeolocationData({ coords })).toEqual({
    deviceUnixTimestampLocal: '1699982000',
    deviceUtcoffset: -5,
    speed: 0,
    samplingUnixTimestampUtc: '0',
    altitude: null,
    longitude: -73.6,
    latitude: 45.5,
    unixTimestampUtc: '1700000000',
    accuracy: 12,
    altitudeAccuracy: 12,
    verticalAccuracyMeters: 12,
  });
});
