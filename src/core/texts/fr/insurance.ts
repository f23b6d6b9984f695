export default {
  getOnlineQuote: 'Obtenez une soumission gratuite en ligne',
  rentersInsurance: 'Assurance locataire',
  title: 'Assurance',
  rentersInsuranceCardParagraph1:
    "<p style='line-height:22px'>Répondez à quelques questions pour obtenir votre soumission d'assurance gratuite en moins de <strong>2 minutes</strong>.</p>",
  rentersInsuranceCardTitle1: "Pourquoi avez-vous besoin d'une assurance locataire?",
  rentersInsuranceCardParagraph2:
    "<p style='line-height:22px'>Même si vous n'êtes pas propriétaire de votre logement, c'est votre chez-vous. Et comme dans tout foyer, vous y gardez vos effets personnels et vos objets précieux. C'est pourquoi vous avez besoin d'une assurance locataire.</p>",
  rentersInsuranceCardParagraph3:
    "L'assurance locataire vous aide à payer les dommages à vos biens personnels causés par différents sinistres, comme\u00a0:",
  theft: 'Vol',
  rentersInsuranceCardParagraph4:
    "Les sinistres couverts varient selon votre police d'assurance et l'étendue de votre couverture.",
  rentersInsuranceCardTitle2: "Partenaire d'assurance fiable",
  startNewQuote: 'Commencer une nouvelle soumission',
  continueQuote: 'Continuer la soumission',
  startNewQuoteConfirmDesc:
    'Commencer une nouvelle soumission effacera les renseignements déjà saisis. Voulez-vous vraiment commencer une nouvelle soumission?',
  yesStartNew: 'Oui, nouvelle soumission',
  goBack: 'Non, revenir',
  'looking-to-saving': "Cherchez-vous à économiser sur l'assurance ?",
  'learn-more': 'En savoir plus',
  areYouPrepared: 'Êtes-vous préparé au pire?',
  makeSureApartmentCovered: 'Assurez-vous que votre logement est couvert!',
  learnMore: 'En savoir plus',
  alreadyInsured: 'Déjà assuré ?',
  coverageInfo: 'Renseignements sur la couverture',
  'get-a-free-quote': 'Obtenir un devis gratuit',
  donotAskAgain: ' Ne plus me demander',
  fire: 'Incendie',
  water: 'Eau',
  answerQuestionsDesc:
    "<p style='line-height:22px'>Répondez à quelques questions pour obtenir gratuitement votre soumission d'assurance en moins de <u><strong>2\u00a0minutes</strong></u>. Aucun appel requis; tout se fait en ligne.</p>",
  questionCall: "Vous avez des questions ? Appelez - <a href='tel:{{phoneNumber}}'>{{phoneNumber}}</a> ",
};
