import { Linking } from 'react-native';

import { logFailure } from './log';

/** Other schemes could run code in a browser or start parts of other apps. */
const SAFE = /^(https?:\/\/|mailto:|market:)/i;

/** Hands an address to the system; `allowed` narrows what may be opened. Tells whether it worked, never throws. */
export async function openUrl(url: string, allowed = SAFE): Promise<boolean> {
  try {
    if (!allowed.test(url)) throw new Error('not an address that may be opened');
    await Linking.openURL(url);
    return true;
  } catch (error) {
    logFailure('openUrl', error);
    return false;
  }
}
