import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  name: string;
  /** When to take it. */
  when?: string;
  children?: ReactNode;
};

/** One piece of the kit in the gallery, under its name. */
export function Sample({ name, when, children }: Props) {
  return (
    <View style={{ marginBottom: 28 }}>
      <Text style={{ fontSize: 14, fontWeight: '700', color: Colors.MONO_1 }}>{name}</Text>
      {!!when && <Text style={{ fontSize: 14, color: Colors.label }}>{when}</Text>}
      <View style={{ marginTop: 8 }}>{children}</View>
    </View>
  );
}
