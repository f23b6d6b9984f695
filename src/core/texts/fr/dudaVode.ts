export default {
  'on-demand-moving': 'Déménagement à la demande',
  'start-with-the-basics': 'Commençons par le début',
  'confirm-current-address': "Confirmer l'adresse actuelle",
  'enter-address': "Entrer l'adresse",
  'moving-to-address': 'Où déménagez-vous',
  'moving-tos': 'Demander une soumission',
  tos1: "Vous acceptez de partager les informations ci-dessus avec DudaVode afin d'obtenir une soumission. ",
  tos2: "Vous comprenez que DudaVode peut partager des informations sur votre déménagement (par exemple, l'adresse et la date du déménagement) et des informations personnelles vous concernant (par exemple, votre nom et votre adresse personnelle) avec le déménageur.",
  'get-free-quote': 'Obtenez une soumission gratuite en ligne',
  'moving-soon': 'Vous déménagez bientôt ? Obtenir une soumission gratuite',
  'book-now': 'Réservez maintenant et économisez!',
  'accessibility-description': 'Les déménageurs ont-ils accès à un ascenseur ?',
  'parking-access': 'Accès au stationnement',
  'parking-access-description': 'Les déménageurs auront-ils un endroit où garer leur camion ?',
  'discount-percent': 'Économisez 10%\u00a0!',
  'answer-few-questions':
    'Répondez à quelques questions pour obtenir gratuitement votre soumission de déménagement en moins de 2\u00a0minutes. Aucun appel requis; tout se fait en ligne.',
};
