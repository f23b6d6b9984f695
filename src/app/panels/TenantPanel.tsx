import { Text } from 'react-native';

export default function TenantPanel() {
  return <Text>Tenant panel</Text>;
}
