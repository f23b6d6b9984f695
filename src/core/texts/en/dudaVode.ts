/**
 * Supplies the English copy for a moving quote request, from confirming the current address to
 * submitting, along with promotional and elevator and parking questions. Hyphenated keys have to
 * be quoted and read with brackets, while tos1 and tos2 work with dots. The trailing space in tos1
 * separates it from tos2 when the two are joined.
 */
export default {
  'on-demand-moving': 'On demand moving',
  'start-with-the-basics': 'Start with the basics',
  'confirm-current-address': 'Confirm current address',
  'enter-address': 'Enter address',
  'moving-to-address': 'Where are you moving to',
  'moving-tos': 'Submit your quote',
  tos1: 'You agree to share the above information with DudaVode in order to obtain a quote. ',
  tos2: 'You understand that DudaVode may share information about your move (e.g. address and moving date) and personal information about you (e.g. your name and home address) with the mover.',
  'get-free-quote': 'Get your free online quote',
  'moving-soon': 'Moving soon? Get a free quote',
  'book-now': 'Book now and save!',
  'accessibility-description': 'Do movers have access to an elevator?',
  'parking-access': 'Parking access',
  'parking-access-description': 'Will movers have somewhere to park their truck?',
  'discount-percent': 'Save 10%!',
  'answer-few-questions':
    "Answer a few questions to get your free moving quote in less than 2 minutes. No need to call us; it's all done online.",
};
