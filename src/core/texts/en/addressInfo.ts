export default {
  city: 'City',
  province: 'Province',
  streetNumber: 'Civic number',
  zipCode: 'Postal code',
};
