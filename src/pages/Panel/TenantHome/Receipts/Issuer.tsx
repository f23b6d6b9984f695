import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';

/** Who has issued a receipt, as on a printed one. */
export const Issuer = () => (
  <View style={{ alignItems: 'center' }}>
    <Text style={{ fontSize: 16, fontWeight: '700' }}>Tovarin™</Text>
    {!!config.websiteUrl && <Text style={{ color: Colors.label }}>{config.websiteUrl}</Text>}
  </View>
);
