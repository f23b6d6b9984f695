import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { Colors } from './Colors';
import { Text } from './Text';

const { pieCardColors, ...named } = Colors;

export default function ColorSamples() {
  const { dateOfBirth, locationTrackingInformation } = strings.common;
  return (
    <>
      <Sample name="Text" when="Every text; bold ones by fontWeight.">
        <Text>{locationTrackingInformation}</Text>
        <Text style={{ fontWeight: '600' }}>{locationTrackingInformation}</Text>
        <Text style={{ fontWeight: '700', fontSize: 20 }}>{dateOfBirth}</Text>
      </Sample>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {[
          ...Object.entries(named),
          ...pieCardColors.map((color, index) => [`slice ${index + 1}`, color]),
        ].map(([name, color]) => (
          <View key={name} style={{ width: 81 }}>
            <View style={{ height: 32, borderRadius: 4, backgroundColor: color }} />
            <Text numberOfLines={1} style={{ fontSize: 11 }}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}
