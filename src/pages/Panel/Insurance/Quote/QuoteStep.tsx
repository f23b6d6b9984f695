import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CheckedDot, CurrentDot, UncheckedDot } from '#/components/buttons/StepDots';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { index: number; current: number; title: string; children?: ReactNode };

/** One step of the quote: its number, its title, and what there is to say or to see. */
export function QuoteStep({ index, current, title, children }: Props) {
  const number = String(index + 1);
  const isCurrent = index === current;
  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        {index < current ? (
          <CheckedDot />
        ) : isCurrent ? (
          <CurrentDot content={number} />
        ) : (
          <UncheckedDot content={number} />
        )}
        <Text style={{ flex: 1, color: Colors.blue_1, fontWeight: isCurrent ? '600' : '400' }}>{title}</Text>
      </View>
      <View
        style={{
          gap: 8,
          minHeight: 15,
          marginLeft: 14,
          paddingLeft: 20,
          paddingVertical: 10,
          borderLeftWidth: 1.5,
          borderLeftColor: Colors.MONO_3,
        }}
      >
        {children}
      </View>
    </View>
  );
}
