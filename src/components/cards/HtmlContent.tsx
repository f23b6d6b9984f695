import type { MixedStyleRecord } from '@native-html/render';
import { defaultSystemFonts, RenderHTML } from '@native-html/render';
import type { ComponentProps } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { useWindowDimensions, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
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
  /** Opens the link itself when absent. */
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
  textSelectable?: boolean;
};

// The text is laid out anew whenever one of these is another object.
const ignoreDomNode: EngineProps['ignoreDomNode'] = (node) =>
  // Scripts and styles are of another type; the engine draws none.
  node.type === 'tag' && !formattingTags.has((node as { name?: string }).name ?? '');

/** "<o:p/>" holds nothing. */
const parserOptions = { recognizeSelfClosing: true };

const domVisitors: EngineProps['domVisitors'] = {
  onElement: ({ name: tag, attribs, children }) => {
    for (const [name, value] of Object.entries(attribs))
      if (name !== 'style' && !allowedAddresses[name]?.(value)) delete attribs[name];
    // An editor puts the text of points and cells into paragraphs, whose margins would tear them apart.
    if (/^(li|t[dh])$/.test(tag))
      for (const child of children) if ('name' in child && child.name === 'p') child.name = 'div';
  },
};

/** Colours and emphasis stay; fonts and sizes are the app's. */
const allowedStyles: EngineProps['allowedStyles'] = [
  'color',
  'backgroundColor',
  'fontStyle',
  'fontWeight',
  'textAlign',
  'textDecorationLine',
];

const systemFonts = [...defaultSystemFonts, ...Object.values(Fonts.MuktaMahee)];
const bold = { fontFamily: Fonts.MuktaMahee.Bold, fontWeight: 'normal' } as const;
const fixedTagsStyles: MixedStyleRecord = {
  ...Object.fromEntries(['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, bold])),
  a: { color: Colors.governorBay },
};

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
  baseFontStyle,
  style,
  imagesMaxWidth,
  tagsStyles,
  onLinkPress = openLink,
  textSelectable,
}: HtmlProps) {
  const { width } = useWindowDimensions();
  if (!html) return null;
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
        }}
        tagsStyles={{ ...fixedTagsStyles, ...tagsStyles }}
        systemFonts={systemFonts}
        allowedStyles={allowedStyles}
        ignoreDomNode={ignoreDomNode}
        domVisitors={domVisitors}
        htmlParserOptions={parserOptions}
        defaultTextProps={{ selectable: textSelectable }}
        renderersProps={{ a: { onPress: onLinkPress } }}
      />
    </View>
  );
}
