import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { decodeHTMLEntities, htmltoPlainText } from '#/core/text';

type Props = { text?: string | null; creatorType?: string | null };

/** What the ticket says, as a bubble under its writer's name. */
export function DescriptionBubble({ text, creatorType }: Props) {
  const color = creatorType === 'Manager' ? Colors.blue_6 : Colors.green_6;
  return (
    <View>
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
      <Text
        numberOfLines={1}
        style={{
          borderRadius: 5,
          paddingHorizontal: 10,
          paddingVertical: 3,
          lineHeight: 20,
          color: Colors.MONO_1,
          backgroundColor: color,
        }}
      >
        {htmltoPlainText(decodeHTMLEntities(text ?? '')).trim()}
      </Text>
    </View>
  );
}
