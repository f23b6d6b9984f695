import { View } from 'react-native';
import { Colors } from './Colors';
import { Text } from './Text';

const { pieCardColors, ...named } = Colors;

export default function ColorSamples() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {[...Object.entries(named), ...pieCardColors.map((color, index) => [`slice ${index + 1}`, color])].map(
        ([name, color]) => (
          <View key={name} style={{ width: 81 }}>
            <View style={{ height: 32, borderRadius: 4, backgroundColor: color }} />
            <Text numberOfLines={1} style={{ fontSize: 11 }}>
              {name}
            </Text>
          </View>
        ),
      )}
    </View>
  );
}
