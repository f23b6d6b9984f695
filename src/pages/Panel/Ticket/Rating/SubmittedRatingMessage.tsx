import { TouchableOpacity, View } from 'react-native';
import { SubHeading } from '#/components/cards/Heading';
import { RatingChoice } from '#/components/cards/RatingChoice';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { scoreOfAverage } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';

type Props = { rateScore: number; rateComments?: string | null; onEdit: () => void };

/** The tenant's own rating. */
export function SubmittedRatingMessage({ rateScore, rateComments, onEdit }: Props) {
  const texts = strings.ticketChat.rating;
  const name = scoreOfAverage(rateScore);
  return (
    <>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10 }}>
        <SubHeading value={texts.tenant.submittedTitle} styles={{ flexShrink: 1, fontWeight: '800' }} />
        <TouchableOpacity role="button" onPress={onEdit}>
          <Text style={{ color: Colors.mountainMeadowOne, textDecorationLine: 'underline' }}>
            {texts.tenant.edit}
          </Text>
        </TouchableOpacity>
      </View>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 15,
          marginVertical: 10,
          padding: 10,
          borderRadius: 5,
          backgroundColor: Colors.MONO_5,
        }}
      >
        <RatingChoice rateScore={rateScore} active touchable={false} />
        <Text style={{ flex: 1, fontWeight: '800', color: Colors[name] }}>{texts[name]}</Text>
      </View>
      {!!rateComments && (
        <>
          <Text style={{ color: Colors.mountainMeadow }}>{`${texts.tenant.note} :`}</Text>
          <Text style={{ color: Colors.MONO_1 }}>{rateComments}</Text>
        </>
      )}
    </>
  );
}
