import type { AlertText } from './alert';
import { showStandIn } from './stand-in-dialog';

/** `Alert` does nothing in a browser. */
export const showAlert = ({ button = 'OK', ...text }: AlertText) => void showStandIn({ ...text, button });
