import type { LocationObject } from 'expo-location';
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

/** One reading of where the phone is; the time in milliseconds. */
export type PositionFix = Pick<LocationObject, 'timestamp'> & {
  coords: Pick<LocationObject['coords'], 'latitude' | 'longitude' | 'altitude' | 'accuracy' | 'speed'>;
};

/** True when the app may read the position; asks the user when that was never decided. */
export const requestPositionPermission = async (): Promise<boolean> =>
  (await requestForegroundPermissionsAsync()).granted;

/** The same without asking the user. */
export const hasPositionPermission = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;

async function fix(accuracy: Accuracy): Promise<PositionFix> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position was found in time')), 30000);
  });
  // Android would ask the user to turn the position on, at each message and each timer.
  const found = getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });
  return Promise.race([found, tooLate]).finally(() => clearTimeout(timer));
}

/** Where the phone is now: exactly, or else roughly. Rejects when neither comes within 30 seconds. */
export const getPosition = (): Promise<PositionFix> => fix(Accuracy.High).catch(() => fix(Accuracy.Balanced));

const seconds = (milliseconds: number) => String(Math.round(milliseconds / 1000));

/** The position as the server's team map takes it. */
export function buildGeolocationData({
  coords,
  timestamp,
}: Partial<PositionFix> & Pick<PositionFix, 'coords'>) {
  const now = new Date();
  const offsetInMinutes = -now.getTimezoneOffset();
  const { latitude, longitude, altitude, accuracy, speed } = coords;
  return {
    deviceUnixTimestampLocal: seconds(now.getTime() + offsetInMinutes * 60000),
    deviceUtcoffset: offsetInMinutes / 60,
    // Phones say -1 when they can't tell.
    speed: Math.max(speed ?? 0, 0),
    samplingUnixTimestampUtc: seconds(timestamp ?? 0),
    altitude,
    longitude,
    latitude,
    unixTimestampUtc: seconds(now.getTime()),
    accuracy,
    altitudeAccuracy: accuracy,
    verticalAccuracyMeters: accuracy,
  };
}
