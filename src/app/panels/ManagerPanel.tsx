import { Text } from 'react-native';

export default function ManagerPanel() {
  return <Text>Manager panel</Text>;
}
