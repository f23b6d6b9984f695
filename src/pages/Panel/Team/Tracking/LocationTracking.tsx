import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import { userSelectors } from '#/frame/user';
import { trackingHours } from './trackingHours';

/** Says in the side menu that the company follows the phone at this time. */
export default function LocationTracking() {
  'use no memo'; // The texts follow the language.
  const { menuText } = useAppTheme().colors;
  const setting = useSelector(userSelectors.getCurrent).profile?.geolocationUserSetting;
  const hours = useNow(() => trackingHours(setting?.trackingDayOfWeek, new Date()));
  if (!hours) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, paddingLeft: 20 }}>
      <Icon source="map-marker" size={22} color={Colors.lightGreen} />
      <View style={{ flex: 1 }}>
        <Text style={{ color: menuText }}>
          {strings.common.locationIsOn}
          <Text style={{ fontWeight: '600', color: Colors.lightGreen }}> ON</Text>
        </Text>
        <Text style={{ color: menuText }}>{hours}</Text>
      </View>
    </View>
  );
}
