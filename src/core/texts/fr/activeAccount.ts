export default {
  activationCode: "Code d'activation",
  completeActivation: {
    'to-complete-your-activation':
      'Pour terminer votre activation, entrez les renseignements suivants\u00a0:',
    'verify-my-email': 'Vérifier mon courriel',
  },
  confirmCode: {
    incorrect: 'Désolé, votre code est incorrect',
    call: 'appel',
    'did-not-get-anything': "Vous n'avez pas reçu votre code après 5 minutes?",
    'enter-the-activation-code-in-order-to-proceed':
      "Entrez le code d'activation que vous avez reçu pour continuer\u00a0:",
    retry: 'Renvoyer par',
    textMessage: 'texto',
  },
  'enter-phone-number-to-proceed-with-activation':
    "Entrez votre numéro de mobile ou de téléphone pour continuer l'activation.",
  enterEmail: 'Entrez votre courriel',
  enterTheCode: 'Entrez le code',
  fail: {
    notFound: {
      accountActivation: 'Activation du compte',
      'request-a-new-tenant-login': 'Demander un nouvel accès locataire',
      'try-a-different-number-or-contact':
        'Vous pouvez essayer un autre numéro ou communiquer avec la direction de votre immeuble pour résoudre le problème.',
      'try-another-number': 'Essayer un autre numéro',
      'we-cannot-find-an-account': 'Nous ne trouvons aucun compte associé à ce numéro.',
    },
    requestLogin: {
      'back-to-login-page': 'Retour à la page de connexion',
      'for-submitting-your-request': " d'avoir soumis votre demande!",
      'helping-you-get-started': 'Nous avons hâte de vous aider à démarrer.',
      'someone-will-contact-you-shortly': "Quelqu'un communiquera avec vous sous peu.",
      thankYou: 'Merci',
    },
  },
  letStart: 'Commençons',
  phoneNumberRequired: 'Entrez un numéro de téléphone valide',
  requestNewAccount: {
    address: 'Adresse',
    email: 'Courriel',
    firstName: 'Prénom',
    lastName: 'Nom',
    phone: 'Téléphone',
    unitName: "Nom de l'unité",
  },
  sendConfirmation: {
    'click-the-link-activating-account':
      "C'est presque terminé. Nous vous avons envoyé un courriel, cliquez sur le lien pour activer votre compte.",
    'go-to-your-email-inbox': 'Consultez votre boîte de réception',
  },
  testOrPhone: {
    phoneCall: 'Appel téléphonique automatisé',
    'receive-your-activation': "Comment souhaitez-vous recevoir votre code d'activation?",
    'send-you-a-text': 'Notre système vous enverra un message texte',
    textMessage: 'Message texte (SMS)',
    'will-call-you': "Vous recevrez un appel automatisé avec votre code d'activation",
  },
};
