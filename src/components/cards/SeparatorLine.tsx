import { View } from 'react-native';

export function SeparatorLine() {
  return <View style={{ height: 3, backgroundColor: 'rgb(241, 241, 244)' }} />;
}
