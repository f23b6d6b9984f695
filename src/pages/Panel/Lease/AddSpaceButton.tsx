import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { icon: string; text: string; onPress: () => void };

export const AddSpaceButton = ({ icon, text, onPress }: Props) => (
  <TouchableRipple
    role="button"
    accessibilityLabel={text}
    onPress={onPress}
    style={{ flex: 1, padding: 10, borderWidth: 1, borderRadius: 5, borderColor: Colors.MONO_4 }}
  >
    <View style={{ alignItems: 'center', gap: 5 }}>
      <Icon source={icon} size={28} color={Colors.governorBay} />
      <Text style={{ fontSize: 14, textAlign: 'center' }}>{text}</Text>
    </View>
  </TouchableRipple>
);
