import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { useNow } from '#/frame/useNow';
import type { RatingRecord } from '../Rating';
import { RatingChoice } from '../RatingChoice';

/** One tenant's rating with its comment. */
export function RatingDetails({
  rating: { rateScore, rateFromUserName, updatedTime, rateComments },
}: {
  rating: RatingRecord;
}) {
  const age = useNow(() => readDate(updatedTime).fromNow());
  return (
    <View style={{ marginTop: 10, gap: 8 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <RatingChoice rateScore={rateScore} active touchable={false} height={30} width={30} />
        <Text style={{ flex: 1, color: Colors.MONO_1 }}>{rateFromUserName}</Text>
        {!!updatedTime && <Text style={{ fontSize: 14, color: Colors.MONO_2 }}>{age}</Text>}
      </View>
      <View style={{ minHeight: 20, padding: 10, borderRadius: 5, backgroundColor: Colors.iconShade }}>
        <Text style={{ color: Colors.MONO_1 }}>{rateComments}</Text>
      </View>
    </View>
  );
}
