/**
 * Maps PascalCase frequency names to readable text, so EveryTwoWeeks gives 'Every two weeks'.
 * Renaming a key breaks its lookup; rewording does not.
 */
export default {
  Daily: 'Daily',
  EveryFourWeeks: 'Every four weeks',
  EverySixMonths: 'Every six months',
  EveryTwoMonths: 'Every two months',
  EveryTwoWeeks: 'Every two weeks',
  Monthly: 'Monthly',
  OneTime: 'One time',
  Quarterly: 'Quarterly',
  Weekly: 'Weekly',
  Yearly: 'Yearly',
};
