const regular = require('../../../assets/fonts/MuktaMahee-400.ttf');
const semiBold = require('../../../assets/fonts/MuktaMahee-600.ttf');
const bold = require('../../../assets/fonts/MuktaMahee-700.ttf');

/** The file of each face name. Three weights ship; the other names take the nearest. */
export const fontFiles = {
  'MuktaMahee-ExtraLight': regular,
  'MuktaMahee-Light': regular,
  'MuktaMahee-Regular': regular,
  'MuktaMahee-Medium': regular,
  'MuktaMahee-SemiBold': semiBold,
  'MuktaMahee-Bold': bold,
  'MuktaMahee-ExtraBold': bold,
};
