import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';

/** Fill and border. */
const looks = {
  /** Only employees see it. */
  internal: [Colors.blue_6, Colors.blue_5],
  /** The other side sees it too. */
  shared: [Colors.green_6, Colors.green_3],
  fromTenant: ['white', 'white'],
  /** It stands in a reply to its message. */
  quoted: [Colors.green_6, Colors.green_6],
};

export type BubbleLook = keyof typeof looks;

type Props = {
  look: BubbleLook;
  /** HTML. */
  text?: string | null;
  title?: string | null;
  /** A long text doesn't start short. */
  isWhole?: boolean;
  isInMessage?: boolean;
  children?: ReactNode;
};

/** An editor makes a paragraph of every line. */
const tagsStyles = { p: { marginVertical: 0 } };

/** The box of a message. */
export function MessageBubble({ look, text, title, isWhole, isInMessage, children }: Props) {
  const [backgroundColor, borderColor] = looks[look];
  return (
    <View
      style={{
        minWidth: 160,
        gap: 5,
        padding: 10,
        borderWidth: 1,
        borderRadius: 5,
        ...(isInMessage ? { borderTopLeftRadius: 0 } : { borderTopRightRadius: 0 }),
        backgroundColor,
        borderColor,
      }}
    >
      {!!title && <Text style={{ color: Colors.MONO_1, fontWeight: '700' }}>{title}</Text>}
      {/* The key closes the text of the message that the row showed before. */}
      <HtmlText
        key={text}
        color={Colors.MONO_1}
        canCollapse={!isWhole}
        textLimit={constants.TICKET_CHAT_CONTENT_LIMITATION}
        tagsStyles={tagsStyles}
      >
        {text}
      </HtmlText>
      {children}
    </View>
  );
}
