import type { View, ViewStyle } from 'react-native';
import { captureRef, captureScreen as capture } from 'react-native-view-shot';

/** A picture of a view, exactly as it is drawn; answers its local address. */
export const captureView = (view: View): Promise<string> => captureRef(view, { format: 'png' });

/** A small picture of the whole app, good enough to lie blurred behind something; null where there is none. */
export const captureScreen = (): Promise<string | null> => capture({ format: 'jpg', quality: 0.3 });

/** For the layer in front, where the page behind it can be blurred as it is. */
export const blurBehind: ViewStyle = {};
