import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { label: string; value?: number | string | null };

/** A figure of a summary above a list, after its name. */
export const CountLine = ({ label, value }: Props) => (
  <Text style={{ fontSize: 15, lineHeight: 20, color: Colors.label }}>
    {label.trim()} <Text style={{ fontSize: 15, fontWeight: '700', color: Colors.gunPowder }}>{value}</Text>
  </Text>
);

/** Several of them, beside each other where there is room. */
export const CountLines = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 }}>{children}</View>
);
