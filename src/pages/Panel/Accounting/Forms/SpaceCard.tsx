import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText, strings } from '#/core/texts/strings';
import type { LeaseSpace } from '#/pages/Panel/Lease/Lease';

/** What a lease covers, above a form about it. */
export function SpaceCard({ spaces }: { spaces?: LeaseSpace[] | null }) {
  if (!spaces?.length) return null;
  return (
    <View style={{ marginBottom: 15, padding: 15, borderRadius: 5, backgroundColor: Colors.warmerGrey }}>
      <Text style={{ fontWeight: '700' }}>{strings.leases.row.spaces}</Text>
      <Text style={{ marginBottom: 5 }}>{spaces[0].buildingName}</Text>
      {spaces.map(({ spaceType, spaceName }) => (
        <View key={`${spaceType} ${spaceName}`} style={{ flexDirection: 'row' }}>
          <Text style={{ flex: 1, color: Colors.label }}>
            {getText(`enums.spaceType-${spaceType}`) ?? strings.enums['spaceType-Unit']}
          </Text>
          <Text style={{ flex: 1 }}>{spaceName}</Text>
        </View>
      ))}
    </View>
  );
}
