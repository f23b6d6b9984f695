import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { UnitJson } from '../Unit';

/** How large a unit is. */
export function UnitFacts({ unit }: { unit: UnitJson }) {
  const { row } = strings.unitDetail;
  const { area, numberOfBedrooms, numberOfBathrooms } = unit;
  const squareFeet = strings.leaseDetails.spaces['abbr-square-feet'];
  const facts = [
    { icon: 'ruler-square', label: row.area, text: area == null ? '–' : `${area} ${squareFeet}` },
    { icon: 'bed-outline', label: row.bedRooms, text: numberOfBedrooms ?? '–' },
    { icon: 'shower', label: row.bathRooms, text: numberOfBathrooms ?? '–' },
  ];
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: 10,
        paddingHorizontal: 20,
        paddingBottom: 12,
        backgroundColor: 'white',
      }}
    >
      {facts.map(({ icon, label, text }) => (
        <View
          key={icon}
          role="img"
          aria-label={`${label}: ${text}`}
          style={{
            flex: 1,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            gap: 6,
            paddingVertical: 8,
            borderRadius: 5,
            backgroundColor: Colors.MONO_4,
          }}
        >
          <Icon source={icon} size={20} color={Colors.MONO_1} />
          <Text style={{ fontSize: 15, color: Colors.MONO_1 }}>{text}</Text>
        </View>
      ))}
    </View>
  );
}
