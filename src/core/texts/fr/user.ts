export default {
  homeNumber: 'Domicile',
  mobileNumber: 'Mobile',
  secondHomeNumber: 'Deuxième domicile',
  secondWorkPhoneNumber: 'Deuxième travail',
  workPhoneNumber: 'Travail',
};
