import { useContext } from 'react';
import { View } from 'react-native';
import { InRow } from '#/components/cards/Fact';
import { possibleScores, RateScoreNumber } from '#/core/records/RateScore';
import { RatingChoice } from '../RatingChoice';

type Props = { chosen?: number | null; onChoose: (rateScore: number) => void };

/** The five faces that a tenant chooses from. Only the ends of the row carry a caption. */
export function RatingChoices({ chosen, onChoose }: Props) {
  return (
    <View role="radiogroup" style={{ flexDirection: 'row', marginVertical: useContext(InRow) ? 4 : 15 }}>
      {possibleScores.map((name) => (
        <RatingChoice
          key={name}
          rateScore={RateScoreNumber[name]}
          active={RateScoreNumber[name] === chosen}
          onChoose={onChoose}
          text={name.startsWith('Very') ? name : undefined}
          style={{ flex: 1 }}
        />
      ))}
    </View>
  );
}
