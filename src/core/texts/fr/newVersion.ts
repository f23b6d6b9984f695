export default {
  updateRequired: 'Mise à jour requise',
  newVersionAvailble: "Une nouvelle version de l'appli Tovarin est maintenant disponible.",
  installUpdate: 'Installer la mise à jour',
  installLater: ' Installer plus tard',
  forceUpdate: "Pour continuer d'utiliser l'appli Tovarin, vous devez installer la plus récente version.",
  updateNewVersion: "Mettre à jour l'application",
};
