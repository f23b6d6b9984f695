import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  title: string;
  amount: string;
  /** It closes a card. */
  isBottom?: boolean;
  leftAction?: ReactNode;
};

/** The coloured bar under amounts that says what they come to. */
export const AmountTotalRow = ({ title, amount, isBottom, leftAction }: Props) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 40,
      paddingHorizontal: 10,
      backgroundColor: Colors.patternsBlue,
      borderBottomLeftRadius: isBottom ? 5 : 0,
      borderBottomRightRadius: isBottom ? 5 : 0,
    }}
  >
    <View style={{ flex: 1 }}>{leftAction}</View>
    <Text style={{ color: Colors.MONO_1 }}>
      {title} <Text style={{ fontWeight: '700' }}>{amount}</Text>
    </Text>
  </View>
);
