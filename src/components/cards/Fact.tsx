import type { ReactNode } from 'react';
import { createContext, useContext } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/**
 * Whether a piece stands in a row of a list, where it is small: labelled values are `Fact`s there. Long ones are cut
 * when the row leads to a page that has the whole of them.
 */
export const InRow = createContext<false | 'cut' | 'whole'>(false);

const GAP = 14;
export const factText = { flexShrink: 1, fontSize: 15, lineHeight: 20, color: Colors.gunPowder } as const;
// Browsers would cut the label before the value.
const labelStyle = {
  flexShrink: 0,
  // Beside the first line of a long value.
  alignSelf: 'flex-start',
  marginRight: 4,
  fontSize: 13,
  lineHeight: 20,
  color: Colors.label,
} as const;
const heardOnly = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } as const;
/** The look of every tag in a row. */
export const tagInRow = {
  alignSelf: 'center',
  flexShrink: 1,
  paddingHorizontal: 6,
  paddingVertical: 0,
} as const;
export const tagTextInRow = { fontSize: 13, lineHeight: 19 };
const figures = { fontVariant: ['tabular-nums' as const] };
const dot = {
  position: 'absolute',
  left: GAP / 2 - 1,
  width: 3,
  height: 3,
  borderRadius: 2,
  backgroundColor: Colors.MONO_3,
} as const;

/** The facts of a row, in their order: as many to a line as there is room for, with a dot between two. */
export const Facts = ({ children }: { children: ReactNode }) => (
  // The dots at the beginning of the lines are cut off.
  <View style={{ overflow: 'hidden' }}>
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -GAP }}>
      {children}
    </View>
  </View>
);

/**
 * Facts that begin a line of their own and share it: the long ones give way, so that an amount at its end is at the
 * same place in all rows. `wraps` is for facts that would say something else once they are cut, such as hours.
 */
export const FactLine = ({ wraps, children }: { wraps?: boolean; children: ReactNode }) => (
  <View
    style={{
      flexDirection: 'row',
      flexWrap: useContext(InRow) === 'cut' && !wraps ? 'nowrap' : 'wrap',
      alignItems: 'center',
      width: '100%',
    }}
  >
    {children}
  </View>
);

/** Anything else among the facts: it has its lines for itself. */
export const FactBlock = ({ children }: { children: ReactNode }) => (
  <View style={{ width: '100%', paddingLeft: GAP }}>{children}</View>
);

type Props = {
  label?: string | null;
  /** The value tells by itself what it is: only screen readers hear its label. */
  isPlain?: boolean;
  /** Stands at the right end of its line, where amounts compare. */
  isAmount?: boolean;
  isBold?: boolean;
  color?: string;
  onPress?: () => void;
  /** A text, or small views such as a tag. */
  children: ReactNode;
};

/** A labelled value in a row of a list. */
export function Fact({ label, isPlain, isAmount, isBold, color, onPress, children }: Props) {
  const lines = useContext(InRow) === 'cut' ? 1 : undefined;
  const isText = typeof children !== 'object';
  // Where facts share a line, the long ones give way.
  const isShort = isText && String(children).length < 15;
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Box
      accessibilityRole={onPress && 'link'}
      onPress={onPress}
      style={[
        { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', minHeight: 20, paddingLeft: GAP },
        { marginLeft: isAmount ? 'auto' : 0, flexShrink: isAmount || isShort ? 0 : 1 },
        // A little higher than it looks. More would take the taps that open the row.
        !!onPress && { minHeight: 28, marginVertical: -4 },
      ]}
    >
      {isText && !isAmount && <View style={dot} />}
      {!!label && (
        <Text numberOfLines={1} style={isPlain ? heardOnly : labelStyle}>
          {`${label} `}
        </Text>
      )}
      {isText ? (
        <Text
          numberOfLines={lines}
          style={[factText, isAmount && figures, isBold && { fontWeight: '600' }, !!color && { color }]}
        >
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  );
}
