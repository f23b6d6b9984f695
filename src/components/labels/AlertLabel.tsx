import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

export function AlertLabel({ text }: { text: ReactNode }) {
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        padding: 8,
        marginVertical: 5,
        borderWidth: 1,
        borderColor: '#ffe58f',
        backgroundColor: '#fffbe6',
      }}
    >
      <Icon source="alert-circle" size={25} color={Colors.orange_2} />
      <Text style={{ flex: 1, marginHorizontal: 10 }}>{text}</Text>
    </View>
  );
}
