import { Text } from 'react-native';

export default function AppNavigator() {
  return <Text>Login</Text>;
}
