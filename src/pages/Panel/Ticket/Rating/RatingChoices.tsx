import { View } from 'react-native';
import { PossibleRateScores } from '../Rating';
import { RatingChoice } from './RatingChoice';

type Props = { chosen?: number | null; onChoose: (rateScore: number) => void };

/** The five faces that a tenant chooses from. */
export function RatingChoices({ chosen, onChoose }: Props) {
  return (
    <View role="radiogroup" style={{ flexDirection: 'row', marginVertical: 15 }}>
      {PossibleRateScores.map(({ key, value }) => (
        <RatingChoice
          key={key}
          rateScore={key}
          active={key === chosen}
          onChoose={onChoose}
          text={value}
          style={{ flex: 1 }}
        />
      ))}
    </View>
  );
}
