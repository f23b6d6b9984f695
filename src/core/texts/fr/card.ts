/**
 * Captions a card; 'sur' suits a position such as '2 sur 5'.
 */
export default {
  download: 'Télécharger',
  of: 'sur',
};
