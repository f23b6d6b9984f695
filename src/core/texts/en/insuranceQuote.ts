/**
 * Labels the steps of an insurance quote: address, insured person, start date and submission. The
 * address message states that a new address must stay in the original province; the check itself
 * is not made by these strings.
 */
export default {
  quoteSteps: {
    addressProvinceShouldBeSame: 'The new address must be in the same province as the original address.',
    call: 'Call - ',
    confirmInfomationOfTheInsured: 'Confirm information of the insured',
    confirmTheAddress: 'Confirm the address to insure',
    firstName: 'First name',
    haveQuestions: 'Have questions',
    policyStartDate: 'Policy start date',
    setPolicyStartDate: 'Set your start date; it can be as soon as the day you move in.',
    startWIthBasic: 'Start with the basics',
    submitYourQuote: 'Submit your quote',
    lastName: 'Last name',
    dateOfBirth: 'Date of birth',
    phoneNumber: 'Phone number',
  },
  quoteTitle: 'Quote submission',
};
