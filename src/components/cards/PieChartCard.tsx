import type { ComponentProps } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, Easing, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import Svg, { Circle } from 'react-native-svg';
import { DotItem } from '#/components/labels/DotItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { BoardCard } from './BoardCard';

export type PieChartItem = {
  title: string;
  value: number;
  color: string;
  /** The share that the server worked out, between 0 and 1. */
  percentage?: number;
  percentageInTotal?: number;
};

type Props = {
  title?: string;
  data: PieChartItem[];
  /** The values are counts; otherwise they are shares themselves. */
  flatValues?: boolean;
  useApiPercentage?: boolean;
  style?: StyleProp<ViewStyle>;
};

const RADIUS = 25;
const LENGTH = 2 * Math.PI * RADIUS;
// Animations mark what they move with a property that a browser's circle doesn't know.
const AnimatedCircle = Animated.createAnimatedComponent(
  ({ collapsable: _, ...props }: ComponentProps<typeof Circle> & { collapsable?: boolean }) => (
    <Circle {...props} />
  ),
);

const percent = (share: number) => `${(share * 100).toFixed(1)}%`;

/** A breakdown as a pie; a tap on a row of the legend hides its slice. */
export function PieChartCard({ title, data, flatValues, useApiPercentage, style }: Props) {
  const [hidden, setHidden] = useState<number[]>([]);
  const [sweep] = useState(() => new Animated.Value(0));
  const isFirst = useRef(true);

  useEffect(() => {
    const animation = Animated.timing(sweep, {
      toValue: 1,
      duration: 500,
      delay: isFirst.current ? 500 : 0,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: false,
    });
    if (!isFirst.current) sweep.setValue(0.05);
    isFirst.current = false;
    animation.start();
    return () => animation.stop();
  }, [hidden]);

  const slices = data.filter(({ value }) => value > 0);
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  const shown = slices.map(({ value }, index) => (hidden.includes(index) ? 0 : value));
  const shownTotal = shown.reduce((sum, value) => sum + value, 0) || 1;
  const before = (index: number) => shown.slice(0, index).reduce((sum, value) => sum + value, 0) / shownTotal;

  const valueText = ({ value, percentage, percentageInTotal }: PieChartItem) => {
    if (!flatValues) return percent(value);
    const share = useApiPercentage ? percentage || percentageInTotal || 0 : value / total;
    return `${value} | ${percent(share)}`;
  };

  return (
    <BoardCard title={title} style={style}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Svg width={60} height={60} viewBox="0 0 100 100" style={[{ marginRight: 10 }]}>
          {slices.map(({ color }, index) => (
            // A circle's thick line, dashed so that one dash is the slice.
            <AnimatedCircle
              key={index}
              cx={50}
              cy={50}
              r={RADIUS}
              fill="none"
              stroke={color}
              strokeWidth={2 * RADIUS}
              strokeDasharray={[LENGTH, LENGTH]}
              strokeDashoffset={sweep.interpolate({
                inputRange: [0, 1],
                outputRange: [LENGTH, LENGTH * (1 - shown[index] / shownTotal)],
              })}
              transform={`rotate(${before(index) * 360 - 90} 50 50)`}
            />
          ))}
        </Svg>
        <View style={{ flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 }}>
          {slices.map((slice, index) => {
            const isHidden = hidden.includes(index);
            return (
              <TouchableRipple
                key={index}
                role="checkbox"
                aria-checked={!isHidden}
                style={{ maxWidth: '100%' }}
                onPress={() =>
                  setHidden(isHidden ? hidden.filter((one) => one !== index) : [...hidden, index])
                }
              >
                <View style={{ flexDirection: 'row', alignItems: 'center' }}>
                  <View style={{ marginHorizontal: 6 }}>
                    <DotItem color={isHidden ? Colors.warmGrey : slice.color} />
                  </View>
                  <Text style={{ flexShrink: 1, fontSize: 15, lineHeight: 20, color: Colors.label }}>
                    {slice.title}{' '}
                    <Text style={{ fontSize: 15, color: Colors.gunPowder }}>{valueText(slice)}</Text>
                  </Text>
                </View>
              </TouchableRipple>
            );
          })}
        </View>
      </View>
    </BoardCard>
  );
}
