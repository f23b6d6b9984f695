import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { SubHeading } from '#/components/cards/Heading';
import { KeyValueDoubleRow } from '#/components/cards/KeyValueDoubleRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberFormatter } from '#/core/formats';
import { RateScoreNumber, scoreOfAverage } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';
import { RatingChoice } from '../RatingChoice';
import { RatingSurveyDialog } from './RatingSurveyDialog';

type Props = {
  /** The ticket. */
  rateToEntityId: number;
  ratingUserName?: string | null;
  /** 0 while nobody has rated. */
  averageTenantRatingScore?: number | null;
  /** From 0 to 1. */
  averageTenantRatingPercentage?: number | null;
};

/** How tenants rated a resolved ticket, as managers see it at the end of its conversation. */
export function ManagerRatingMessage({
  rateToEntityId,
  ratingUserName,
  averageTenantRatingScore,
  averageTenantRatingPercentage,
}: Props) {
  const [visible, setVisible] = useState(false);
  const texts = strings.ticketChat.rating;
  const name = scoreOfAverage(averageTenantRatingScore);
  const label = { fontWeight: '700', color: Colors[name] } as const;
  const score = numberFormatter(averageTenantRatingScore);
  const percentage = numberFormatter((averageTenantRatingPercentage ?? 0) * 100);

  return (
    <View
      style={{
        margin: 10,
        padding: 15,
        borderWidth: 1,
        borderRadius: 5,
        borderColor: Colors.blueHaze,
        backgroundColor: 'white',
      }}
    >
      <SubHeading value={texts.manager.title} />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 15, marginVertical: 8 }}>
        <RatingChoice rateScore={RateScoreNumber[name]} active touchable={false} />
        <View style={{ flex: 1 }}>
          {name === 'DidNotRespond' ? (
            <Text style={label}>{texts.manager.noRating}</Text>
          ) : (
            <KeyValueDoubleRow
              title={strings.formatString(texts.manager.ratingOf, ratingUserName ?? '')}
              viewValue={<Text style={label}>{texts[name]}</Text>}
            />
          )}
        </View>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <Text style={{ color: Colors.MONO_2 }}>{`${score} / 5 ${texts.manager.or} ${percentage}%`}</Text>
        <TouchableOpacity accessibilityRole="button" onPress={() => setVisible(true)}>
          <Text style={{ color: Colors.governorBay, textDecorationLine: 'underline' }}>
            {texts.manager.viewDetails}
          </Text>
        </TouchableOpacity>
      </View>
      {visible && <RatingSurveyDialog ticketId={rateToEntityId} onDismiss={() => setVisible(false)} />}
    </View>
  );
}
