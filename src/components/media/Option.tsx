import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { onPress?: () => void; source: string; children: ReactNode };

/** One way to add a file. */
export function Option({ onPress, source, children }: Props) {
  return (
    <TouchableRipple role="button" disabled={!onPress} onPress={onPress}>
      <View
        style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 24, paddingVertical: 12 }}
      >
        <Icon source={source} size={22} color={Colors.MONO_2} />
        <Text style={{ fontSize: 18, marginLeft: 15 }}>{children}</Text>
      </View>
    </TouchableRipple>
  );
}
