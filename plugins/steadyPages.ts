import type { ConfigPlugin } from 'expo/config-plugins';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

const changes =
  'colorMode|density|fontScale|fontWeightAdjustment|grammaticalGender|mcc|mnc|navigation|touchscreen';

/**
 * Android starts the pages of an app anew when the phone gets larger letters, for example. What was typed would be
 * gone, and the old pages, which end last, would take the navigation and the camera along. Ours stay.
 */
const withSteadyPages: ConfigPlugin = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(modResults);
    const all = `${activity['android:configChanges']}|${changes}`.split('|');
    activity['android:configChanges'] = [...new Set(all)].join('|');
    return { modResults, ...rest };
  });

export default withSteadyPages;
