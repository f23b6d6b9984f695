/**
 * Supplies the renters insurance promotion and quote prompts. Several paragraphs carry HTML, so
 * they need a renderer that understands markup, and their style attributes use single quotes
 * because the strings are delimited by double quotes. Paragraph 3 ends in a colon and leads into
 * the perils, for which theft, fire and water are separate labels. In questionCall the phoneNumber
 * placeholder appears twice, in the tel link and in the visible text, and both need the same
 * value. Starting a new quote erases earlier answers, which is why a confirmation text and two
 * reply labels exist.
 */
export default {
  getOnlineQuote: 'Get your free online quote',
  rentersInsurance: 'Renters insurance',
  title: 'Insurance',
  rentersInsuranceCardParagraph1:
    "<p style='line-height:22px'>Answer a few questions to get your free insurance quote in less than <strong>2 minutes</strong>.</p>",
  rentersInsuranceCardTitle1: 'Why do you need tenants insurance?',
  rentersInsuranceCardParagraph2:
    "<p style='line-height:22px'>Even though you don't own your apartment, it's the place you call home. And like any home, you store your personal belongings and cherished items there. That's why you need tenant insurance.</p>",
  rentersInsuranceCardParagraph3:
    'Tenant insurance helps you pay for damage to your personal property caused by various perils such as:',
  theft: 'Theft',
  rentersInsuranceCardParagraph4:
    "Depending on your insurance policy and the extent of your coverage, the perils you're covered for will vary.",
  rentersInsuranceCardTitle2: 'Reliable insurance partner',
  startNewQuote: 'Start new quote',
  continueQuote: 'Continue quote',
  startNewQuoteConfirmDesc:
    'Starting a new quote will erase the previous information you entered. Are you sure you want to start a new quote?',
  yesStartNew: 'Yes, Start new quote',
  goBack: 'No, go back',
  'looking-to-saving': 'Looking to save on insurance?',
  'learn-more': 'Learn more',
  areYouPrepared: 'Are you prepared for the worst-case scenario?',
  makeSureApartmentCovered: 'Make sure your apartment is covered!',
  learnMore: 'Learn more',
  alreadyInsured: 'Already insured?',
  coverageInfo: 'Coverage information',
  'get-a-free-quote': 'Get a free quote',
  donotAskAgain: " Don't ask me again",
  fire: 'Fire',
  water: 'Water',
  answerQuestionsDesc:
    "<p style='line-height:22px'> Answer a few questions to get your free insurance quote in less than <u><strong>2 minutes</strong></u>.</p>",
  questionCall: "Have questions ? Call - <a href='tel:{{phoneNumber}}'>{{phoneNumber}}</a> ",
};
