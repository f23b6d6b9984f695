/**
 * Words the consent screen for terms, privacy and communications. 'by-clicking' ends in a space so
 * a document title can follow it. Its quoted 'Continue' names a button, so the two wordings have
 * to stay in step.
 */
export default {
  'accept-product-newsletter': 'I want to receive product updates newsletter',
  'accept-product-offers': 'I want to receive helpful tips and exclusive offers',
  'accept-tos-text': 'I accept to receive communications via e-mail, sms and phone.',
  'by-clicking': "BY CLICKING ON 'Continue', I AGREE TO AND UNDERSTAND THE TOVARIN ",
  'i-agree': 'I agree',
  'privacy-policy': 'Privacy Policy',
  'terms-of-service': 'Terms of Service',
  'tos-have-been-updated': 'Our Terms of Service and Privacy Policy have been updated.',
  'tos-required': 'You must accept to receive communications.',
  'view-updated': 'View updated Terms',
  welcome: 'Welcome',
};
