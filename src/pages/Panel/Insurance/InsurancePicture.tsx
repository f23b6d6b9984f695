import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '#/components/theme/Colors';

const drops = [
  [52, 40],
  [92, 18],
  [262, 22],
  [300, 46],
  [318, 88],
  [34, 92],
];

/** A home under an umbrella, in the rain. */
export const InsurancePicture = () => (
  <Svg width="100%" height={170} viewBox="0 0 355 170" aria-hidden>
    <Rect width={355} height={170} rx={8} fill={Colors.patternsBlue} />
    <Circle cx={300} cy={180} r={70} fill={Colors.hummingBird} />
    <Circle cx={60} cy={190} r={80} fill={Colors.hummingBird} />
    <G stroke={Colors.sail} strokeWidth={4} strokeLinecap="round">
      {drops.map(([x, y]) => (
        <Path key={x} d={`M${x} ${y} l-6 16`} />
      ))}
    </G>
    <Rect x={135} y={104} width={84} height={56} fill="white" />
    <Path d="M125 108 L177 72 L229 108 Z" fill={Colors.governorBay} />
    <Rect x={169} y={126} width={18} height={34} fill={Colors.shamrock} />
    <Rect x={145} y={118} width={15} height={15} fill={Colors.sail} />
    <Rect x={196} y={118} width={15} height={15} fill={Colors.sail} />
    <Path
      d="M77 78 A100 66 0 0 1 277 78 Q252 64 227 78 Q202 64 177 78 Q152 64 127 78 Q102 64 77 78"
      fill={Colors.shamrock}
    />
    <Path d="M177 12 V4" stroke={Colors.shamrock} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);
