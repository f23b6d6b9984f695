import { Platform } from 'react-native';
import { config } from '#/core/config';

/** The newest version in the phone's store, or null when the store does not tell. */
export async function getStoreVersion(): Promise<string | null> {
  try {
    if (Platform.OS === 'ios') {
      const reply = await fetch(`https://itunes.apple.com/lookup?country=ca&bundleId=${config.APPLE_APP_ID}`);
      return (await reply.json()).results[0]?.version ?? null;
    }
    // The Play Store has no lookup service: its page holds the version as "[[["1.2.3"]]".
    const reply = await fetch(`https://play.google.com/store/apps/details?id=${config.APPLE_APP_ID}&hl=en`);
    return /\[\[\["(\d+(?:\.\d+)*)"\]\]/.exec(await reply.text())?.[1] ?? null;
  } catch {
    return null;
  }
}
