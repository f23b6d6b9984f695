/**
 * Labels address parts in French; zipCode reads 'Code postal'.
 */
export default {
  city: 'Ville',
  province: 'Province',
  streetNumber: 'Numéro civique',
  zipCode: 'Code postal',
};
