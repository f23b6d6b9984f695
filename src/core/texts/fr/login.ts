export default {
  activateAccount: 'Activer mon compte',
  chooseAccount: 'Choisir un compte',
  emailEmptyWarning: 'Une adresse courriel est requise pour vérifier votre compte',
  forgotPassword: 'Mot de passe oublié',
  notHaveAccount: "Vous n'avez pas de compte?",
  orConnectWith: 'Ou se connecter avec',
  password: {
    label: 'Mot de passe',
  },
  showPassword: 'Afficher ou masquer le mot de passe',
  submit: 'Se connecter',
  success: 'Connexion réussie',
  unauthorizedUser: 'Utilisateur non autorisé',
  username: {
    label: "Nom d'utilisateur",
  },
};
