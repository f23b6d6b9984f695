import { MD2LightTheme, useTheme } from 'react-native-paper';
import { Colors } from './Colors';
import { Fonts } from './Fonts';

const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });

const base = {
  ...MD2LightTheme,
  fonts: {
    regular: face(Fonts.MuktaMahee.Regular),
    medium: face(Fonts.MuktaMahee.Medium),
    light: face(Fonts.MuktaMahee.Light),
    thin: face(Fonts.MuktaMahee.ExtraLight),
  },
};

/** The manager's side and all that comes before a panel. */
const BlueTheme = {
  ...base,
  colors: {
    ...base.colors,
    primary: Colors.governorBay,
    accent: Colors.governorBay,
    dark: Colors.jacksonPurple,
    disabled: Colors.sail,
    placeholder: Colors.placeholder,
    reverse: Colors.mountainMeadowOne,
    accentTwo: Colors.indigo,
    transparent: Colors.blueHazeTransparent,
    menuSelected: Colors.jacksonPurple,
    menuText: 'white',
  },
};

export type AppTheme = typeof BlueTheme;

/** The tenant's side. */
const GreenTheme: AppTheme = {
  ...base,
  colors: {
    ...base.colors,
    primary: Colors.mountainMeadow,
    accent: Colors.shamrock,
    dark: Colors.mountainMeadowOne,
    disabled: Colors.hummingBird,
    placeholder: Colors.placeholder,
    reverse: Colors.governorBay,
    accentTwo: Colors.shamrock,
    transparent: Colors.hummingBirdTransparent,
    menuSelected: Colors.hummingBird,
    menuText: Colors.mountainMeadow,
  },
};

export const Themes = { BlueTheme, GreenTheme };

/** The theme in force: it follows the open panel. */
export const useAppTheme = () => useTheme<AppTheme>();
