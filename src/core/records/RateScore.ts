/** From the worst to the best; 0 stands for the tenants who did not answer. */
const scores = [
  'DidNotRespond',
  'VeryDissatisfied',
  'Dissatisfied',
  'Neutral',
  'Satisfied',
  'VerySatisfied',
] as const;

/** Its text is `ticketChat.rating.<name>`, its colour the palette entry of that name. */
export type RateScoreName = (typeof scores)[number];

/** Gives the number of a score's name and the name of its number. */
export const RateScoreNumber = Object.fromEntries(
  scores.flatMap((name, number) => [
    [name, number],
    [number, name],
  ]),
) as Record<RateScoreName, number> & Record<number, RateScoreName | undefined>;

/** What a tenant can choose, in rising order. */
export const possibleScores = scores.slice(1);

/** The score whose face, text and colour an average shows; its figures are printed as they are. */
export const scoreOfAverage = (average: number | null | undefined): RateScoreName =>
  RateScoreNumber[Math.round(average ?? 0)] ?? 'DidNotRespond';
