/**
 * Words the sign-in form, its account links and its outcomes. The password and username captions
 * sit one level down, so they are read as password.label and username.label.
 */
export default {
  activateAccount: 'Activate my account',
  chooseAccount: 'Choose an account',
  emailEmptyWarning: 'Email address is required to verify your account',
  forgotPassword: 'Forgot Password',
  notHaveAccount: "Don't have an account?",
  orConnectWith: 'Or connect with',
  password: {
    label: 'Password',
  },
  showPassword: 'Show or hide the password',
  submit: 'Sign In',
  success: 'Logged in successfully',
  unauthorizedUser: 'Unauthorized User',
  username: {
    label: 'Username',
  },
};
