import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** Stands in a card that has nothing to show. */
export const NothingYet = ({ icon, text }: { icon: string; text: string }) => (
  <View style={{ alignItems: 'center', gap: 5, paddingVertical: 10 }}>
    <Icon source={icon} size={40} color={Colors.MONO_3} />
    <Text style={{ textAlign: 'center', color: Colors.label }}>{text}</Text>
  </View>
);
