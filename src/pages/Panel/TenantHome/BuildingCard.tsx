import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { TenantBuildingRow } from './BuildingForTenant';

type Props = {
  building: Pick<TenantBuildingRow, 'name' | 'addressLine1' | 'imageUrl'>;
  /** Without it the card takes no taps. */
  onPress?: () => void;
};

/** A building with its picture and address. */
export function BuildingCard({ building: { name, addressLine1, imageUrl }, onPress }: Props) {
  const open = useTap(() => onPress?.());
  return (
    <View style={[cardStyles.container, { overflow: 'hidden' }]}>
      <TouchableRipple role={onPress && 'link'} disabled={!onPress} onPress={open}>
        <View>
          {!!imageUrl && <AuthFastImage source={{ uri: imageUrl }} style={{ width: '100%', height: 120 }} />}
          <View style={{ paddingVertical: 12, paddingHorizontal: 20, gap: 4 }}>
            <Text style={{ fontSize: 16, fontWeight: '700', color: Colors.mountainMeadowOne }}>{name}</Text>
            {!!addressLine1 && <Text style={{ fontSize: 16, lineHeight: 21 }}>{addressLine1}</Text>}
          </View>
        </View>
      </TouchableRipple>
    </View>
  );
}
