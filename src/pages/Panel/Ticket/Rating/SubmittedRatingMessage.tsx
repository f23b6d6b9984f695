import { useContext } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { factText, InRow } from '#/components/cards/Fact';
import { SubHeading } from '#/components/cards/Heading';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { scoreOfAverage } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';
import { RatingChoice } from '../RatingChoice';

type Props = { rateScore: number; rateComments?: string | null; onEdit: () => void };

/** The tenant's own rating, in a few lines where it stands in a list. */
export function SubmittedRatingMessage({ rateScore, rateComments, onEdit }: Props) {
  const texts = strings.ticketChat.rating;
  const isInRow = useContext(InRow);
  const name = scoreOfAverage(rateScore);
  const edit = (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onEdit}
      style={{ paddingVertical: 12, marginVertical: -12 }}
    >
      <Text style={{ color: Colors.mountainMeadowOne, textDecorationLine: 'underline' }}>
        {texts.tenant.edit}
      </Text>
    </TouchableOpacity>
  );
  if (isInRow)
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <RatingChoice rateScore={rateScore} active touchable={false} height={28} width={28} />
        <View style={{ flex: 1 }}>
          <Text numberOfLines={1} style={factText}>
            {texts.tenant.submittedTitle}
          </Text>
          <Text numberOfLines={1} style={[factText, { fontWeight: '600', color: Colors[name] }]}>
            {texts[name]}
          </Text>
          {!!rateComments && (
            <Text numberOfLines={1} style={factText}>
              {rateComments}
            </Text>
          )}
        </View>
        {edit}
      </View>
    );
  return (
    <>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10 }}>
        <SubHeading value={texts.tenant.submittedTitle} styles={{ flexShrink: 1, fontWeight: '800' }} />
        {edit}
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
