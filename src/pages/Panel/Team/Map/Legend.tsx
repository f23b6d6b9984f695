import { ScrollView, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { stringToColour } from '#/components/theme/stringToColour';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Whose colour is which; one person needs none. */
export function Legend({ names }: { names: string[] }) {
  if (names.length < 2) return null;
  return (
    <ScrollView
      style={{
        position: 'absolute',
        top: 10,
        right: 10,
        maxWidth: 110,
        maxHeight: 300,
        borderRadius: 5,
        backgroundColor: Colors.warmererGrey,
      }}
      contentContainerStyle={{ padding: 8, gap: 6 }}
    >
      <Text style={{ fontWeight: '600' }}>{strings.teamMap.teamMap.legend}</Text>
      {names.map((name) => (
        <View key={name} style={{ flexDirection: 'row', gap: 6 }}>
          <View style={{ width: 15, height: 15, backgroundColor: stringToColour(name) }} />
          <Text style={{ flexShrink: 1, fontSize: 12, lineHeight: 15 }}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
