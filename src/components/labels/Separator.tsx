import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';

export function Separator({ styles }: { styles?: StyleProp<ViewStyle> }) {
  return <View style={[{ height: 1, marginVertical: 5, backgroundColor: Colors.MONO_4 }, styles]} />;
}
