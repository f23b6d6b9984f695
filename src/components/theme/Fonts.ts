import { Platform } from 'react-native';

const MuktaMahee = {
  Bold: 'MuktaMahee-Bold',
  ExtraBold: 'MuktaMahee-ExtraBold',
  ExtraLight: 'MuktaMahee-ExtraLight',
  Light: 'MuktaMahee-Light',
  Medium: 'MuktaMahee-Medium',
  Regular: 'MuktaMahee-Regular',
  SemiBold: 'MuktaMahee-SemiBold',
};

/** The faces of the app's font, by style and by weight: `Fonts.MuktaMahee.Bold` is `Fonts['700']`. */
export const Fonts = {
  MuktaMahee,
  fontWeights: {
    boldWeight: '700',
    sBoldWeight: '600',
    mediumWeight: '500',
    regularWeight: '400',
    lightWeight: '300',
  },
  '200': MuktaMahee.ExtraLight,
  '300': MuktaMahee.Light,
  '400': MuktaMahee.Regular,
  '500': MuktaMahee.Medium,
  '600': MuktaMahee.SemiBold,
  '700': MuktaMahee.Bold,
  '800': MuktaMahee.ExtraBold,
} as const;

/**
 * The face for a weight. The font has none that is slanted: browsers slant an upright one, phones take the system's.
 */
export const faceOf = (fontWeight: unknown = '400', isItalic = false) =>
  isItalic && Platform.OS !== 'web'
    ? { fontFamily: 'system-ui', fontWeight: fontWeight as '400' }
    : { fontFamily: Fonts[fontWeight as '400'], fontWeight: 'normal' as const };
