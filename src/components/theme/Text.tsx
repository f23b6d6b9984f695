import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { PixelRatio, Platform, StyleSheet } from 'react-native';
import { Text as PaperText } from 'react-native-paper';
import { faceOf } from './Fonts';

type Props = Omit<ComponentProps<typeof PaperText>, 'style' | 'variant' | 'theme'> & {
  style?: StyleProp<TextStyle>;
};

/** The height of a line of the app's font, by its size. */
const naturalLine = 1.662;

/**
 * How much too high iPhones draw letters, which then lose their accents too: what a line is lower than the font
 * needs, they take from above the letters alone.
 */
export const missingAbove = (
  { fontSize = 16, lineHeight = Number.POSITIVE_INFINITY }: TextStyle,
  isScaled = true,
) =>
  Platform.OS === 'ios'
    ? Math.max(0, (naturalLine * fontSize - lineHeight) / 2) * (isScaled ? PixelRatio.getFontScale() : 1)
    : 0;

/** Draws the letters that much lower, in a box that is that much higher; nothing around it moves. */
function centred(style: TextStyle, isScaled?: boolean) {
  const missing = missingAbove(style, isScaled);
  if (!missing) return {};
  const paddingTop = style.paddingTop ?? style.paddingVertical ?? style.padding ?? 0;
  const marginBottom = style.marginBottom ?? style.marginVertical ?? style.margin ?? 0;
  return { paddingTop: Number(paddingTop) + missing, marginBottom: Number(marginBottom) - missing };
}

/** The text of the whole app, also where a weight is needed: `fontWeight: '600'`. */
export function Text({ style, ...props }: Props) {
  const flat: TextStyle = { fontSize: 16, ...StyleSheet.flatten(style) };
  const isItalic = flat.fontStyle === 'italic';
  const face = (flat.fontWeight || isItalic) && faceOf(flat.fontWeight, isItalic);
  return <PaperText {...props} style={{ ...flat, ...face, ...centred(flat, props.allowFontScaling) }} />;
}
