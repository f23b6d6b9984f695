import { nativeApplicationVersion } from 'expo-application';
import { BatteryState, getPowerStateAsync } from 'expo-battery';
import { getCarrierNameAsync } from 'expo-cellular';
import Constants from 'expo-constants';
import { osVersion as version } from 'expo-device';
import { Platform } from 'react-native';
import { getConnection } from './connection';

/** Such as "1.0.0". */
export const appVersion: string = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** "android", "ios" or "web". */
export const osName: string = Platform.OS;

export const osVersion: string = version ?? '';

/** What a position report tells of the phone. */
export async function getDeviceInfo() {
  const { batteryLevel, batteryState } = await getPowerStateAsync();
  return {
    provider: (await getCarrierNameAsync()) ?? '',
    batteryValue: String(Math.round(batteryLevel * 100)),
    isCharging: batteryState === BatteryState.CHARGING,
    isWiFiConnected: (await getConnection()).isWiFi,
  };
}
