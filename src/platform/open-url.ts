import { Linking } from 'react-native';

import { logFailure } from './log';

/** Other schemes could run code in a browser or start parts of other apps. */
const SAFE = /^(https?:\/\/|mailto:|market:)/i;

/** Hands an address to the system. Tells whether that worked; nothing is thrown. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    if (!SAFE.test(url)) throw new Error('not an address that may be opened');
    await Linking.openURL(url);
    return true;
  } catch (error) {
    logFailure('openUrl', error);
    return false;
  }
}
