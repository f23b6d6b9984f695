import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** One piece of the kit in the gallery, under its name. */
export function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={{ marginBottom: 24 }}>
      <Text style={{ marginBottom: 8, color: Colors.MONO_2, fontSize: 13 }}>{name}</Text>
      {children}
    </View>
  );
}
