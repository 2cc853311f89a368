import type { View, ViewStyle } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A picture of a view, exactly as it is drawn; answers its local address. */
export const captureView = (view: View): Promise<string> => captureRef(view, { format: 'png' });

/** A quick, rough picture of a view, good enough to lie blurred behind something; null where there is none. */
export const captureBackdrop = (view: View): Promise<string | null> =>
  captureRef(view, { format: 'jpg', quality: 0.1, result: 'data-uri' });

/** For the layer in front, where the page behind it can be blurred as it is. */
export const blurBehind: ViewStyle = {};
