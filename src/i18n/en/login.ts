/**
 * Labels three ways to sign in, plus a slogan and one general message for a failed login.
 */
export default {
  appleButton: { label: 'Continue With  Apple' },
  googleButton: { label: 'Continue With Google' },
  emailButton: { label: 'Continue With Email' },
  label: 'Feel the heartbeat with every chat',
  loginFailed: 'Login failed, please try again later',
} as const;
