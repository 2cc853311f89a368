import type { TextInput } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** For buttons beside a field: pressing them leaves the keyboard open. Here that is so by itself. */
export const KEEPS_FOCUS = {};

/** For fields of several lines: as high as their text. Here that is so by itself. */
export const GROWS = {};

/** In place of `focus()`, which does nothing once the back button has hidden the keyboard: the field is still focused. */
export function focusField(field: TextInput | null) {
  if (field?.isFocused()) KeyboardController.setFocusTo('current');
  else field?.focus();
}
