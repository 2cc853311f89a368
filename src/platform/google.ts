import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { settings } from './settings';

export interface GoogleAccount {
  email: string;
  /** Proves to the hosted sign-in who this is. */
  idToken: string | null;
}

let isConfigured = false;

function configure() {
  if (isConfigured) return;
  if (!settings.googleClientId) throw new Error('The setting googleClientId is missing');
  GoogleSignin.configure({
    scopes: ['email', 'profile'],
    webClientId: settings.googleClientId,
    offlineAccess: true,
  });
  isConfigured = true;
}

/** Lets the user choose one of the device's accounts; null when they leave without one. */
export async function chooseGoogleAccount(): Promise<GoogleAccount | null> {
  configure();
  await GoogleSignin.hasPlayServices();
  // Else the account of last time would be taken without a question.
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  const { data } = await GoogleSignin.signIn();
  return data && { email: data.user.email, idToken: data.idToken };
}
