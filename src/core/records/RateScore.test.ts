import { possibleScores, RateScoreNumber, scoreOfAverage } from './RateScore';

test('scores and averages', () => {
  expect([RateScoreNumber.Neutral, RateScoreNumber[3], RateScoreNumber[0]]).toEqual([
    3,
    'Neutral',
    'DidNotRespond',
  ]);
  expect([4.5, 2.4, 0, null].map(scoreOfAverage)).toEqual([
    'VerySatisfied',
    'Dissatisfied',
    'DidNotRespond',
    'DidNotRespond',
  ]);
  expect(possibleScores.map((name) => RateScoreNumber[name])).toEqual([1, 2, 3, 4, 5]);
});
