import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** Stands in place of the days or times of an amenity that has none left. */
export const NothingFree = ({ text }: { text: string }) => (
  <View
    style={{
      alignItems: 'center',
      gap: 8,
      marginVertical: 5,
      padding: 15,
      borderRadius: 5,
      backgroundColor: Colors.warmerGrey,
    }}
  >
    <Icon source="calendar-remove-outline" size={36} color={Colors.MONO_3} />
    <Text style={{ textAlign: 'center', color: Colors.label }}>{text}</Text>
  </View>
);
