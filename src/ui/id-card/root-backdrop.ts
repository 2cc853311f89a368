import type { View } from 'react-native';

import { captureBackdrop } from '@/platform/capture';
import { logFailure } from '@/platform/log';

let root: View | null = null;

/** The `ref` of the view around the whole app. */
export function registerRootBackdropRef(view: View | null) {
  root = view;
}

/** A picture of what is on the screen, to lie blurred behind the card; none where that fails. */
export async function captureRootBackdrop(): Promise<string | null> {
  try {
    return root && (await captureBackdrop(root));
  } catch (error) {
    logFailure('[IDCardBackdrop] capture failed', error);
    return null;
  }
}
