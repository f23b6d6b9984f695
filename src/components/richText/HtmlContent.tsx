import type { MixedStyleRecord } from '@native-html/render';
import { defaultSystemFonts, RenderHTML } from '@native-html/render';
import type { ComponentProps } from 'react';
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useWindowDimensions, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Fonts, faceOf } from '#/components/theme/Fonts';
import { missingAbove } from '#/components/theme/Text';
import { formattingTags } from '#/core/text';
import { callPhoneNumber, mailTo, openURL } from '#/platform/links';
import { allowedAddresses } from './allowedAddresses';

type EngineProps = ComponentProps<typeof RenderHTML>;

export type HtmlProps = {
  html?: string | null;
  /** The font, size, colour and line height of the text. */
  baseFontStyle?: EngineProps['baseStyle'];
  /** The frame around the text. */
  style?: StyleProp<ViewStyle>;
  imagesMaxWidth?: number;
  /** The style of a tag, such as the margins of paragraphs. */
  tagsStyles?: MixedStyleRecord;
  /** Gets the taps on every link, wherever it leads. When absent, a link opens its address. */
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
  textSelectable?: boolean;
};

// The text is laid out anew whenever one of these is another object.
const ignoreDomNode: EngineProps['ignoreDomNode'] = (node) =>
  // Scripts and styles are of another type; the engine draws none.
  node.type === 'tag' && !formattingTags.has((node as { name?: string }).name ?? '');

/** What of the parser's elements and texts is used here. */
type Element = { name: string; attribs?: Record<string, string>; children: unknown[]; data?: string };

/** "<o:p/>" holds nothing. */
const parserOptions = { recognizeSelfClosing: true };

const domVisitors = {
  onElement: ({ name: tag, attribs, children }) => {
    // The engine would take minutes to read an endless look.
    for (const [name, value] of Object.entries(attribs))
      if (name === 'style' ? value.length > 1000 : !allowedAddresses[name]?.(value)) delete attribs[name];
    // An editor puts the text of points and cells into paragraphs, whose margins would tear them apart.
    if (/^(li|t[dh])$/.test(tag))
      for (const child of children) if ('name' in child && child.name === 'p') child.name = 'div';
  },
  onDocument: prepare,
} satisfies EngineProps['domVisitors'];

/** For links whose taps the caller takes: without an address the engine would draw plain text. */
const withEveryLink: EngineProps['domVisitors'] = {
  ...domVisitors,
  onElement(element) {
    domVisitors.onElement(element);
    if (element.name === 'a') element.attribs.href ??= '#';
  },
};

/** Colours stay; fonts and sizes are the app's. */
const allowedStyles: EngineProps['allowedStyles'] = [
  'color',
  'backgroundColor',
  'textAlign',
  'textDecorationLine',
];

const systemFonts = [...defaultSystemFonts, ...Object.values(Fonts.MuktaMahee), 'system-ui'];
const linkStyle = { a: { color: Colors.governorBay } };
const faces: MixedStyleRecord = {
  regular: { ...faceOf('400'), fontStyle: 'normal' },
  bold: { ...faceOf('700'), fontStyle: 'normal' },
  italic: { ...faceOf('400', true), fontStyle: 'italic' },
  boldItalic: { ...faceOf('700', true), fontStyle: 'italic' },
};

/**
 * Gives each element the class of its face, as phones know neither a bold nor a slanted form of the app's font, and
 * shortens endless blanks.
 */
function prepare(
  { children }: { children: unknown[] },
  isOuterBold = false,
  isOuterItalic = false,
  depth = 0,
) {
  // React would fail to draw it, and the whole app stand still. Its caller shows such a text plain.
  if (depth > 200) throw new Error('Too many tags within each other');
  for (const node of children as Element[]) {
    // The engine would look through a long run of blanks again from each of them.
    if (node.data) node.data = node.data.replace(/[ \t]{99,}/g, ' ');
    const { name, attribs, children: inner } = node;
    if (!attribs) continue;
    const { style = '' } = attribs;
    const isBold =
      !/font-weight\s*:\s*(normal|lighter|[1-5]00)/i.test(style) &&
      (isOuterBold ||
        /^(b|strong|th|h\d)$/.test(name) ||
        /font(-weight)?\s*:[^:;]*\b(bold|[6-9]00\b)/i.test(style));
    const isItalic =
      !/font-style\s*:\s*normal/i.test(style) &&
      (isOuterItalic ||
        /^(i|em|cite|address)$/.test(name) ||
        /font(-style)?\s*:[^:;]*\b(italic|oblique)/i.test(style));
    attribs.class = isBold ? (isItalic ? 'boldItalic' : 'bold') : isItalic ? 'italic' : 'regular';
    prepare({ children: inner }, isBold, isItalic, depth + 1);
  }
}

/** As it is when it isn't encoded well. */
function decode(address: string) {
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
}

function openLink(_event: GestureResponderEvent, href: string) {
  const [, scheme, address] = /^(\w+):([^?]*)/.exec(href) ?? [];
  if (scheme === 'mailto') mailTo(decode(address));
  else if (scheme === 'tel') callPhoneNumber(decode(address));
  else openURL(href);
}

/** What `HtmlRenderer` draws, with the libraries that it takes. */
export default function HtmlContent({
  html,
  baseFontStyle = {},
  style,
  imagesMaxWidth,
  tagsStyles,
  onLinkPress,
  textSelectable,
}: HtmlProps) {
  const { width } = useWindowDimensions();
  if (!html) return null;
  // Here a line that is too low for its letters gets the height that the font asks for.
  const missing = missingAbove(baseFontStyle as TextStyle);
  return (
    <View style={style}>
      <RenderHTML
        source={{ html }}
        contentWidth={imagesMaxWidth ?? width}
        baseStyle={{
          fontFamily: Fonts.MuktaMahee.Regular,
          fontSize: 16,
          color: Colors.MONO_1,
          ...baseFontStyle,
          ...(missing && { lineHeight: undefined, marginVertical: -missing }),
        }}
        tagsStyles={{ ...linkStyle, ...tagsStyles }}
        classesStyles={faces}
        systemFonts={systemFonts}
        allowedStyles={allowedStyles}
        ignoreDomNode={ignoreDomNode}
        domVisitors={onLinkPress ? withEveryLink : domVisitors}
        htmlParserOptions={parserOptions}
        defaultTextProps={{ selectable: textSelectable }}
        renderersProps={{ a: { onPress: onLinkPress ?? openLink } }}
      />
    </View>
  );
}
