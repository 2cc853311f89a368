import { Platform } from 'react-native';

type Vendor = typeof import('expo-apple-authentication');

/** Sign in with Apple exists on that maker's devices only; null everywhere else. */
export const appleSignIn = Platform.OS === 'ios' ? (require('expo-apple-authentication') as Vendor) : null;

/** Name and address come only the first time that somebody allows this app. */
export async function chooseAppleAccount() {
  if (!appleSignIn) throw new Error('This device has no Sign in with Apple');
  const { FULL_NAME, EMAIL } = appleSignIn.AppleAuthenticationScope;
  const { identityToken, email, fullName } = await appleSignIn.signInAsync({
    requestedScopes: [FULL_NAME, EMAIL],
  });
  const { givenName, familyName } = fullName ?? {};
  return {
    identityToken,
    email: email ?? '',
    name: givenName && familyName ? `${givenName} ${familyName}` : '',
  };
}
