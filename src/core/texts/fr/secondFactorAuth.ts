export default {
  TermsAndPrivacy: 'Conditions et confidentialité',
  canNotFindCode: 'Vous ne trouvez pas votre code? Vérifiez vos courriels indésirables\u00a0:)',
  checkEmailForCode: 'Vérifiez vos courriels pour obtenir le code',
  codeExpired: 'Le code de sécurité que vous avez saisi est incorrect ou expiré. Veuillez réessayer.',
  codeExpiresIn: ". Ce code expire sous peu, veuillez l'entrer rapidement.",
  didNotGetCode: "Vous n'avez pas encore reçu le code? ",
  enterWrongToManyTimes: 'Vous avez entré un mauvais code trop de fois. Il vous faut un nouveau code.',
  resendCode: 'Renvoyer le code',
  sendCodeTo: 'Nous avons envoyé un code de 6 caractères à  ',
};
