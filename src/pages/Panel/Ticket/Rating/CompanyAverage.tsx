import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { RateScoreName } from '#/core/records/RateScore';
import { scoreOfAverage } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';
import { RatingChoice } from '../RatingChoice';

type Props = {
  companyName: string;
  averageRating?: number | null;
  averageRatingValue?: RateScoreName | null;
};

/** The average of the whole company in one line. */
export function CompanyAverage({ companyName, averageRating, averageRatingValue }: Props) {
  const average = averageRating ?? 0;
  const name = averageRatingValue ?? scoreOfAverage(average);
  const label = strings.formatString(strings.tickets.summary.companyRating, companyName);
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 10,
        marginTop: 15,
        padding: 8,
        borderRadius: 6,
        backgroundColor: Colors.iconShade,
      }}
    >
      <RatingChoice rateScore={Math.round(average)} active touchable={false} height={25} width={25} />
      <View style={{ flex: 1 }}>
        <Text style={{ color: Colors.label }}>{label}</Text>
        <Text style={{ fontWeight: '700', color: Colors[name] }}>
          {`${strings.ticketChat.rating[name]}: ${average > 0 ? average.toFixed(2) : 0}/5`}
        </Text>
      </View>
    </View>
  );
}
