export default {
  downloadFailed: "Le fichier n'a pas pu être téléchargé.",
  listFailed: "La liste n'a pas pu être chargée.",
  'message-to-lead-required':
    'Un message au prospect est requis lorsque le commutateur de notification est activé.',
  'amount-less-than-or-equal': 'Le montant doit être inférieur ou égal à $ {0}',
  unexpectedError: 'Erreur inattendue',
  accessDenied: 'Accès refusé',
  internetRequired: 'Connection Internet requise',
  fieldRequired: 'Champ requis',
  documentRequired: 'Le document est requis',
  imageRequired: "L'image est requise",
  fieldTooShort: 'Le champ doit contenir au moins {0} caractères',
  arrayTooSmall: {
    singular: 'Le champ doit contenir au moins {0} élément',
    plural: 'Le champ doit contenir au moins {0} éléments',
  },
  invalidFormat: 'Format non valide',
  nan: 'Le champ doit être un nombre',
  phoneNumber: 'Le champs doit être un numéro valide',
  someFieldsRequired: 'Certains champs requis ne sont pas définis',
  someFieldsInvalid: 'Certains champs sont invalides',
  noDataAvailable: 'Aucune donnée disponible',
  imageTooLarge: 'Taille du fichier est trop grande',
  fileTooLarge: 'Taille du fichier est trop grande',
  imageUnreadable: 'L’image n’a pas pu être lue',
  checkInternetConnection: 'Vérifiez votre connectivité Internet',
  NoImageAllowed: "Vous ne pouvez pas envoyer d'image de cette façon",
  getUser: "Impossible de récupérer l'utilisateur",
  timeout: 'Requête expirée',
  cannot_do_action_offline: 'Cette action ne peut être complétée hors ligne en ce moment',
  LoginErrorUserBlocked:
    'Erreur 100\u00a0: Veuillez communiquer avec notre équipe de soutien pour vous connecter.',
  OneTimeSecurityCodeVerificationFailed:
    'Le code de sécurité que vous avez saisi est incorrect ou expiré. Veuillez réessayer.',
  AmenityReservationExceedDailyLimit:
    'Vous avez dépassé la limite de réservation quotidienne pour cet équipement.',
  AmenityReservationExceedWeeklyLimit:
    'Vous avez dépassé la limite de réservation hebdomadaire pour cet équipement.',
  AmenityReservationExceedMonthlyLimit:
    'Vous avez dépassé la limite de réservation mensuelle pour cet équipement.',
  AmenityReservationExceedYearlyLimit:
    'Vous avez dépassé la limite de réservation annuelle pour cet équipement.',
  ConsecutiveAmenityReservationIsForbidden: 'Cet équipement ne permet pas de réservations consécutives',
  minValueCannotBeGreaterThanMaxValue: 'La valeur minimale ne peut pas être supérieure à la valeur maximale',
  urlInvalidError: 'Veuillez entrer un URL valide.',
  minimumCharacters: 'Minimum de {0} caractères requis.',
  messageRequired: 'Veuillez saisir un message à envoyer ',
  tryAgain: 'Réessayer',
  'message-to-lead': 'Message au prospect',
  emailRequired: 'Entrez une adresse courriel valide',
};
