export default {
  today: 'AUJOURD’HUI',
  yesterday: 'HIER',
  locked: 'Ce billet est verrouillé et ne peut pas être rouvert',
  messageDetails: 'Détails du message',
  fileDeleted: 'Fichier supprimé!',
  imageDeleted: 'Image supprimée!',
  notificationDialog: {
    options: {
      email: {
        subTitle: 'Notification par courriel',
        title: 'Courriel',
      },
      sms: {
        subTitle: 'Notification par SMS',
        title: 'SMS',
      },
      voice: {
        subTitle: 'Notification par appel téléphonique',
        title: 'Appel',
      },
      pushNotifications: {
        title: 'Notification push',
        subTitle: 'Notification push sur le mobile',
      },
    },
    title: 'Notifications',
  },
  rating: {
    manager: {
      averageRate: "L'évaluation moyenne est",
      title: 'Ce billet a été résolu',
      noRating: "En attente de l'évaluation du billet par le locataire",
      ratingOf: 'Évaluation de {0}',
      or: 'ou',
      viewDetails: 'Voir les détails',
      survey: 'Sondage de satisfaction',
      overview: 'Aperçu de la satisfaction',
      ratings: 'Évaluations des locataires',
    },
    tenant: {
      placeholder: 'Avez-vous des commentaires?',
      title: 'Comment avons-nous traité ce billet?',
      description:
        "Sélectionnez l'icône qui reflète votre niveau de satisfaction quant à la résolution de ce problème.",
      longDescription:
        "Sélectionnez l'icône qui reflète votre niveau de satisfaction quant à la façon dont ce problème a été traité. Si vous avez des commentaires pour votre gestionnaire d'immeuble, veuillez les inscrire ci-dessous.",
      edit: 'Modifier',
      submittedTitle: 'Votre évaluation du billet',
      note: 'Votre note',
    },
    VerySatisfied: 'Très satisfait',
    Satisfied: 'Satisfait',
    Neutral: 'Neutre',
    Dissatisfied: 'Insatisfait',
    VeryDissatisfied: 'Très insatisfait',
    DidNotRespond: 'Aucune évaluation',
  },
};
