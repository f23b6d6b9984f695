export default {
  activationCode: 'Activation code',
  completeActivation: {
    'to-complete-your-activation': 'To complete your activation, enter the following information:',
    'verify-my-email': 'Verify my e-mail',
  },
  confirmCode: {
    incorrect: 'Sorry, your code is incorrect',
    call: 'call',
    'did-not-get-anything': 'Didn’t receive your code after 5 minutes?',
    'enter-the-activation-code-in-order-to-proceed':
      "Enter the activation code you've received in order to proceed:",
    retry: 'Retry',
    textMessage: 'text message (SMS)',
  },
  'enter-phone-number-to-proceed-with-activation':
    'Enter your mobile or phone number in order to proceed with activation.',
  enterEmail: 'Enter your email',
  enterTheCode: 'Enter the code',
  fail: {
    notFound: {
      accountActivation: 'Account activation',
      'request-a-new-tenant-login': 'Request a new tenant login',
      'try-a-different-number-or-contact':
        'You can try a different number or contact your building management to resolve your problem.',
      'try-another-number': 'Try another number',
      'we-cannot-find-an-account': "We can't find an account associated with this number.",
    },
    requestLogin: {
      'back-to-login-page': 'Back to login page',
      'for-submitting-your-request': ' for submitting your request!',
      'helping-you-get-started': 'We look forward to helping you get started.',
      'someone-will-contact-you-shortly': 'Someone will contact you shortly.',
      thankYou: 'Thank you',
    },
  },
  letStart: 'Lets Start',
  phoneNumberRequired: 'Enter a valid phone number',
  requestNewAccount: {
    address: 'Address',
    email: 'E-mail',
    firstName: 'First name',
    lastName: 'Last name',
    phone: 'Phone',
    unitName: 'Unit name',
  },
  sendConfirmation: {
    'click-the-link-activating-account':
      "We're almost done. We've sent you an e-mail, click on the link to activate your account.",
    'go-to-your-email-inbox': 'Go to your e-mail inbox',
  },
  testOrPhone: {
    phoneCall: 'Automated phone call',
    'receive-your-activation': 'How would you like to receive your activation code?',
    'send-you-a-text': 'Our system will send you a text message',
    textMessage: 'Text message (SMS)',
    'will-call-you': 'You will receive an automated call with your activation code',
  },
};
