import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** What the rows of a tab come to. */
export const ListHeader = ({ title, value }: { title: string; value?: string }) => (
  <View style={{ padding: 15, backgroundColor: 'white' }}>
    <Text style={{ color: Colors.label }}>{title}</Text>
    {!!value && <Text style={{ fontSize: 22, fontWeight: '700', color: Colors.MONO_1 }}>{value}</Text>}
  </View>
);
