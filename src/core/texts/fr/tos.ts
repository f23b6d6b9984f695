export default {
  'accept-product-newsletter': "Je veux recevoir l'infolettre sur les nouveautés du produit",
  'accept-product-offers': 'Je veux recevoir des conseils utiles et des offres exclusives',
  'accept-tos-text': "J'accepte de recevoir des communications par courriel, SMS et téléphone.",
  'by-clicking': "EN CLIQUANT SUR « Continue », J'ACCEPTE ET JE COMPRENDS LES DOCUMENTS DE TOVARIN\u00a0: ",
  'i-agree': "J'accepte",
  'privacy-policy': 'Politique de confidentialité',
  'terms-of-service': "Conditions d'utilisation",
  'tos-have-been-updated':
    "Nos conditions d'utilisation et notre politique de confidentialité ont été mises à jour.",
  'tos-required': 'Vous devez accepter de recevoir des communications.',
  'view-updated': 'Voir les conditions mises à jour',
  welcome: 'Bienvenue',
};
