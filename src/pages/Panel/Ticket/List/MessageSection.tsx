import { View } from 'react-native';
import { HtmlRenderer } from '#/components/cards/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { toHtml } from '#/core/text';

type Props = { text?: string | null; creatorType?: string | null };

/** What the ticket says, as a bubble under its writer's name. */
export function MessageSection({ text, creatorType }: Props) {
  const color = creatorType === 'Manager' ? Colors.blue_6 : Colors.green_6;
  return (
    <View style={{ marginVertical: 6 }}>
      <View
        style={{
          width: 0,
          height: 0,
          marginLeft: 12,
          borderLeftWidth: 6,
          borderRightWidth: 6,
          borderBottomWidth: 6,
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
          borderBottomColor: color,
        }}
      />
      <View style={{ borderRadius: 5, paddingHorizontal: 10, paddingVertical: 6, backgroundColor: color }}>
        <HtmlRenderer html={toHtml(text ?? '')} baseFontStyle={{ lineHeight: 22 }} />
      </View>
    </View>
  );
}
