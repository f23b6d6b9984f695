import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from './Colors';
import { Text } from './Text';

/** The mark and the name, as high as asked. */
export function Logo({ color = Colors.governorBay, height = 44 }: { color?: string; height?: number }) {
  const line = { stroke: color, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <View
      role="img"
      accessibilityLabel="Tovarin"
      style={{ flexDirection: 'row', alignItems: 'center', alignSelf: 'center' }}
    >
      <Svg width={height} height={height} viewBox="60 70 392 392">
        <Path
          {...line}
          strokeWidth={34}
          d="M256 96 L424 232 V408 a20 20 0 0 1 -20 20 H108 a20 20 0 0 1 -20 -20 V232 Z"
        />
        <Path {...line} strokeWidth={40} d="M188 268 L244 376 L340 244" />
      </Svg>
      <Text style={{ color, fontSize: height * 0.8, lineHeight: height, fontWeight: '700', marginLeft: 8 }}>
        tovarin
      </Text>
    </View>
  );
}
