import { TouchableOpacity, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberFormatter } from '#/core/formats';
import type { RateScoreName } from '#/core/records/RateScore';
import { possibleScores, RateScoreNumber, scoreOfAverage } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';
import type { ScoreCounts } from '../Rating';
import { RatingChoice } from '../RatingChoice';

type Props = {
  data: ScoreCounts;
  /** The average. */
  ratingScore?: number | null;
  /** Labels and colours the average. */
  ratingValue?: RateScoreName | null;
  avgTitle: string;
  onPress?: (score: RateScoreName) => void;
  /** Without the counts, and small. */
  onlyShowHead?: boolean;
};

const scores: RateScoreName[] = [...[...possibleScores].reverse(), 'DidNotRespond'];

/** The average of many ratings and how often each score was given. */
export function RatingOverview({ data, ratingScore, ratingValue, avgTitle, onPress, onlyShowHead }: Props) {
  const average = ratingScore ?? 0;
  const name = ratingValue ?? scoreOfAverage(average);
  const texts = strings.ticketChat.rating;

  /** The server may lengthen the name of a field, as in "totalNumberOfNeutralRatings". */
  const find = (field: string): number | undefined =>
    Object.entries(data).find(([key]) => key.startsWith(field))?.[1];

  const size = onlyShowHead ? 44 : 80;
  const line = onlyShowHead && { fontSize: 14, lineHeight: 16 };

  return (
    <View>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 15,
          paddingVertical: onlyShowHead ? 0 : 10,
        }}
      >
        <RatingChoice rateScore={Math.round(average)} active touchable={false} height={size} width={size} />
        <View style={{ flex: 1 }}>
          <Text style={[line, { color: Colors.MONO_2 }]}>{`${avgTitle}:`}</Text>
          <Text style={[line, { color: Colors[name], fontWeight: '700' }]}>{texts[name]}</Text>
          <Text style={[line, { color: Colors[name] }]}>
            {`${numberFormatter(average)}/5 ${strings.common.or} ${Math.round((average / 5) * 100)} % `}
          </Text>
        </View>
      </View>
      {!onlyShowHead && (
        <>
          <Divider />
          {scores.map((score) => {
            const count = find(`totalNumberOf${score}`);
            const share = find(`percentageOf${score}`);
            if (count === undefined && share === undefined) return null;
            return (
              <View
                key={score}
                style={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 }}
              >
                <RatingChoice
                  rateScore={RateScoreNumber[score]}
                  active
                  touchable={false}
                  height={30}
                  width={30}
                />
                <Text style={{ flex: 1, color: Colors.MONO_1 }}>{texts[score]}</Text>
                <TouchableOpacity
                  accessibilityRole={onPress && 'button'}
                  disabled={!onPress}
                  onPress={() => onPress?.(score)}
                >
                  <Text style={{ color: onPress ? Colors.governorBay : Colors.MONO_2 }}>
                    {`${count ?? ''} | ${Math.round((share ?? 0) * 100)}% `}
                  </Text>
                </TouchableOpacity>
              </View>
            );
          })}
        </>
      )}
    </View>
  );
}
