import { Platform } from 'react-native';
import { config } from '#/core/config';

/** Google lets a key serve the apps of one system only. */
export const hasMaps = !!(Platform.OS === 'ios' ? config.mapsIosKey : config.mapsAndroidKey);
