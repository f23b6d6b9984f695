/**
 * Words the sign-out result and a warning that unsent offline actions may be lost, with replies to
 * leave or stay.
 */
export default {
  success: 'Déconnexion réussie',
  warning: {
    message:
      "Les actions effectuées hors ligne n'ont pas encore été envoyées au serveur. Si vous partez avant la fin de la synchronisation, des données pourraient être perdues.",
    question: 'Que voulez-vous faire?',
    quit: 'Quitter quand même',
    stay: 'Rester',
    title: 'Ne partez pas tout de suite!',
  },
};
