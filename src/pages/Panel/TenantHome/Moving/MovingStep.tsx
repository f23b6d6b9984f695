import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CheckedDot, CurrentDot, UncheckedDot } from '#/components/buttons/StepDots';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = {
  number: number;
  current: number;
  title: string;
  /** What was answered, with a way back to it. */
  answer?: string;
  onEdit: () => void;
  children: ReactNode;
};

/** One of the questions before a moving quote; its fields show while it is the current one. */
export function MovingStep({ number, current, title, answer, onEdit, children }: Props) {
  const Dot = number === current ? CurrentDot : UncheckedDot;
  const isDone = number < current;
  return (
    <View style={[cardStyles.container, { padding: 15, gap: 15 }]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        {isDone ? <CheckedDot /> : <Dot content={String(number)} />}
        <Text style={{ flex: 1, fontSize: 16, fontWeight: '600', color: Colors.blue_1 }}>{title}</Text>
        {isDone && (
          <Text role="button" onPress={onEdit} style={{ color: Colors.ceruleanBlue }}>
            {strings.common.edit}
          </Text>
        )}
      </View>
      {isDone && <Text>{answer}</Text>}
      {number === current && children}
    </View>
  );
}
