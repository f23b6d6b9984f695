import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HtmlText } from '#/components/cards/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';

type Props = {
  /** HTML. */
  text?: string | null;
  title?: string | null;
  creatorType?: string;
  isInMessage?: boolean;
  visibleForTenants?: boolean;
  /** The box stands in a reply to its message. */
  isReferenceMessage?: boolean;
  children?: ReactNode;
};

/** An editor makes a paragraph of every line. */
const tagsStyles = { p: { marginVertical: 0 } };

/** The box of a message: white from tenants, green when they can see it, blue when they can't. */
export function MessageBubble({
  text,
  title,
  creatorType,
  isInMessage,
  visibleForTenants,
  isReferenceMessage,
  children,
}: Props) {
  const [backgroundColor, borderColor] = isReferenceMessage
    ? [Colors.green_6, Colors.green_6]
    : creatorType === 'Tenant'
      ? ['white', 'white']
      : visibleForTenants
        ? [Colors.green_6, Colors.green_2]
        : [Colors.blue_6, Colors.blue_5];

  return (
    <View
      style={{
        minWidth: 160,
        gap: 5,
        padding: 10,
        borderWidth: 1,
        borderRadius: 5,
        [isInMessage ? 'borderTopLeftRadius' : 'borderTopRightRadius']: 0,
        backgroundColor,
        borderColor,
      }}
    >
      {!!title && <Text style={{ color: Colors.MONO_1, fontWeight: '700' }}>{title}</Text>}
      {/* The key closes the text of the message that the row showed before. */}
      <HtmlText
        key={text}
        color={Colors.MONO_1}
        canCollapse
        textLimit={constants.TICKET_CHAT_CONTENT_LIMITATION}
        tagsStyles={tagsStyles}
      >
        {text}
      </HtmlText>
      {children}
    </View>
  );
}
