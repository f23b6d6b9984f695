import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  /** Between 0 and 100. */
  percent: number;
  /** Stands after the line, which is thin without it. */
  text?: string;
  color?: string;
};

/** How much of something is done. */
export const ProgressLine = ({ percent, text, color = Colors.shamrock }: Props) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: text ? 20 : 0 }}>
    <View
      style={{
        flex: 1,
        height: text ? 10 : 6,
        borderRadius: 5,
        overflow: 'hidden',
        backgroundColor: Colors.warmererGrey,
      }}
    >
      <View style={{ width: `${percent}%`, height: '100%', backgroundColor: color }} />
    </View>
    {!!text && <Text style={{ fontSize: 15, lineHeight: 20, color: Colors.gunPowder }}>{text}</Text>}
  </View>
);
