import { View } from 'react-native';

export function DotItem({ color, isSmall }: { color?: string; isSmall?: boolean }) {
  const size = isSmall ? 6 : 10;
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />;
}
