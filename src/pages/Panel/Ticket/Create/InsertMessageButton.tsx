import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

export function InsertMessageButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableRipple
      role="button"
      borderless
      onPress={onPress}
      style={{
        height: 40,
        alignSelf: 'flex-start',
        justifyContent: 'center',
        marginBottom: 10,
        paddingHorizontal: 15,
        borderRadius: 20,
        backgroundColor: Colors.green_6,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon source="message-text-outline" size={20} color={Colors.green_1} />
        <Text style={{ color: Colors.green_1 }}>{strings.tickets.create.insertTemplate}</Text>
      </View>
    </TouchableRipple>
  );
}
