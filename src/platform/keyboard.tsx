export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** For buttons beside a field: pressing them leaves the keyboard open. Here that is so by itself. */
export const KEEPS_FOCUS = {};

/** For fields of several lines: as high as their text. Here that is so by itself. */
export const GROWS = {};
