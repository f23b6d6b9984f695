import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { RateScoreName } from '#/core/records/RateScore';
import { RateScoreNumber } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';

const mouths: Record<RateScoreName, string> = {
  DidNotRespond: 'M18 31 H28',
  VeryDissatisfied: 'M13 35 A10 9 0 0 1 33 35 Z',
  Dissatisfied: 'M15 34 Q23 26 31 34',
  Neutral: 'M15 31 H31',
  Satisfied: 'M15 28 Q23 36 31 28',
  VerySatisfied: 'M13 27 H33 A10 10 0 0 1 13 27 Z',
};

type Props = {
  /** 0 to 5; nothing else has a face. */
  rateScore: number;
  /** In the colour of the score. */
  active?: boolean;
  touchable?: boolean;
  onChoose?: (rateScore: number) => void;
  /** Writes the name of this score under the face. */
  text?: RateScoreName;
  style?: StyleProp<ViewStyle>;
  height?: number;
  width?: number;
};

/** The face of a score, as a picture or as a button. */
export function RatingChoice({
  rateScore,
  active = false,
  touchable = true,
  onChoose,
  text,
  style,
  height = 50,
  width = 46,
}: Props) {
  const name = RateScoreNumber[rateScore];
  if (!name) return null;
  const color = active && rateScore ? Colors[name] : Colors.ratingIconOutline;
  const line = active && rateScore ? 'white' : color;
  const isOpenMouth = mouths[name].endsWith('Z');

  const face = (
    <Svg width={width} height={height} viewBox="0 0 46 46">
      <Circle
        cx={23}
        cy={23}
        r={21}
        stroke={color}
        strokeWidth={2}
        strokeDasharray={rateScore ? undefined : '5 4'}
        fill={line === 'white' ? color : 'white'}
      />
      <Circle cx={16} cy={18} r={2.6} fill={line} />
      <Circle cx={30} cy={18} r={2.6} fill={line} />
      <Path
        d={mouths[name]}
        stroke={line}
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill={isOpenMouth ? line : 'none'}
      />
    </Svg>
  );

  return (
    <View style={[{ alignItems: 'center' }, style]}>
      {touchable ? (
        <TouchableOpacity
          accessibilityRole="radio"
          accessibilityLabel={strings.ticketChat.rating[name]}
          aria-checked={active}
          onPress={() => onChoose?.(rateScore)}
        >
          {face}
        </TouchableOpacity>
      ) : (
        face
      )}
      {text && (
        <Text style={{ fontSize: 12, textAlign: 'center', color: Colors.MONO_2 }}>
          {strings.ticketChat.rating[text]}
        </Text>
      )}
    </View>
  );
}
