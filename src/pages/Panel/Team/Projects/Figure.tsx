import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** A figure under its name; those beside each other share the width. */
export const Figure = ({ title, value }: { title: string; value: string }) => (
  <View style={{ flex: 1, paddingVertical: 4 }}>
    <Text style={{ color: Colors.MONO_2 }}>{title}</Text>
    <Text style={{ fontWeight: '600' }}>{value}</Text>
  </View>
);
