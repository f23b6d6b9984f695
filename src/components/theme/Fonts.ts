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
