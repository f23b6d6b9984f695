import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Platform, StyleSheet } from 'react-native';
import { Text as PaperText } from 'react-native-paper';
import { Fonts } from './Fonts';

type Props = Omit<ComponentProps<typeof PaperText>, 'style' | 'variant' | 'theme'> & {
  style?: StyleProp<TextStyle>;
};

/** The text of the whole app, also where a weight is needed: `fontWeight: '600'`. */
export function Text({ style, ...props }: Props) {
  const { fontWeight, ...flat } = { fontSize: 16, ...StyleSheet.flatten(style) };
  // Only iOS finds the face of a weight by itself; the others would thicken the regular one.
  const weight =
    fontWeight && Platform.OS !== 'ios' ? { fontFamily: Fonts[fontWeight as '400'] } : { fontWeight };
  return <PaperText {...props} style={{ ...flat, ...weight }} />;
}
