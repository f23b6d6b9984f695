/**
 * Words the emailed security code step. sendCodeTo ends in spaces and codeExpiresIn begins with a
 * full stop, so an address fits between them to form one continuous message.
 */
export default {
  TermsAndPrivacy: 'Terms and Privacy',
  canNotFindCode: 'Can’t find your code? Check your spam folder :)',
  checkEmailForCode: 'Check your email for code',
  codeExpired: 'The security code you entered is incorrect or expired. Please try again.',
  codeExpiresIn: '. This code expires shortly, please enter it soon.',
  didNotGetCode: "Didn't receive the code yet? ",
  enterWrongToManyTimes: 'You entered the wrong code too many times. You need a new code.',
  resendCode: 'Resend code',
  sendCodeTo: 'We’ve sent you a 6-character code to  ',
};
