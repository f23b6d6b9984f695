import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { avatarStyle } from '#/components/chat/avatarStyle';

/** Stands for the author of what the system itself writes. */
export function SystemImage() {
  return (
    <View style={[avatarStyle, { backgroundColor: '#BFBFD5' }]}>
      <Icon source="cog-outline" size={24} color="white" />
    </View>
  );
}
