/*
 * Draws a card with a title that counts the items and a line below it about waiting, or nothing at
 * all when the count is zero or less.
 */
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = {
  count: number;
  /** What the user calls one of them. */
  name: string;
  /** Inside another card. */
  embed?: boolean;
};

/** How many new items wait for the connection. */
export function OfflineCount({ count, name, embed }: Props) {
  if (count <= 0) return null;
  const { createdPlural, createdSingular, waiting } = strings.offline;
  // The plural only adds an "s" to `name`: 3 and "request" begin the title with "3 requests".
  const title = count > 1 ? `${count} ${name}s ${createdPlural}` : `${count} ${name} ${createdSingular}`;
  return (
    <View
      style={[
        { padding: 12, backgroundColor: Colors.blueHaze },
        !embed && { marginHorizontal: 10, marginBottom: 10, borderRadius: 5 },
      ]}
    >
      <Text style={{ fontWeight: '700', color: Colors.gunPowder }}>{title}</Text>
      <Text style={{ color: Colors.gunPowder }}>{waiting}</Text>
    </View>
  );
}
