import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { color: string; isFilled?: boolean; children: ReactNode };

function Dot({ color, isFilled, children }: Props) {
  return (
    <View
      style={{
        width: 30,
        height: 30,
        borderRadius: 15,
        borderWidth: 2,
        borderColor: color,
        backgroundColor: isFilled ? color : undefined,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {children}
    </View>
  );
}

/** The step of a wizard that one is at. */
export function CurrentDot({ content }: { content: string }) {
  return (
    <Dot isFilled color={Colors.blue_1}>
      <Text style={{ color: 'white' }}>{content}</Text>
    </Dot>
  );
}

/** A step that is done. */
export function CheckedDot() {
  return (
    <Dot color={Colors.blue_1}>
      <Icon source="check-bold" size={16} color={Colors.blue_1} />
    </Dot>
  );
}

/** A step still ahead. */
export function UncheckedDot({ content }: { content: string }) {
  return (
    <Dot color={Colors.MONO_2}>
      <Text style={{ color: Colors.MONO_2 }}>{content}</Text>
    </Dot>
  );
}
