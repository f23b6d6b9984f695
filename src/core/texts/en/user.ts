/**
 * Labels phone kinds briefly, without repeating the word number.
 */
export default {
  homeNumber: 'Home',
  mobileNumber: 'Mobile',
  secondHomeNumber: 'Second Home',
  secondWorkPhoneNumber: 'Second Work',
  workPhoneNumber: 'Work',
};
