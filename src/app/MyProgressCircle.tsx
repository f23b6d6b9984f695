import { StyleSheet, View } from 'react-native';
import { Text, useTheme } from 'react-native-paper';
import Svg, { Circle } from 'react-native-svg';

const RADIUS = 90;
const BORDER = 12;
/** The line is drawn half inside and half outside of its circle. */
const r = RADIUS - BORDER / 2;
const length = 2 * Math.PI * r;

/** A ring filled to `progress` percent, with the number in its middle. */
export function MyProgressCircle({ progress }: { progress?: number | null }) {
  const { primary } = useTheme().colors;
  const percent = Math.min(100, Math.max(0, progress ?? 0));
  const ring = { cx: RADIUS, cy: RADIUS, r, strokeWidth: BORDER, fill: 'none' };

  return (
    <View style={styles.circle}>
      <Svg width={2 * RADIUS} height={2 * RADIUS} style={[styles.ring]}>
        <Circle {...ring} stroke="#e6e6ee" />
        <Circle
          {...ring}
          stroke={primary}
          strokeDasharray={[(length * percent) / 100, length]}
          transform={`rotate(-90 ${RADIUS} ${RADIUS})`}
        />
      </Svg>
      {/* A larger number would not fit. */}
      <Text allowFontScaling={false} style={[styles.number, { color: primary }]}>
        {Math.floor(percent)}%
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 2 * RADIUS, height: 2 * RADIUS, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  number: { fontSize: 60 },
});
