/*
 * Calls `focusField` on a field without focus and then on one that has it, to see which of the two
 * ways it takes.
 */
import type { TextInput } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

import { focusField } from './keyboard';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

test('a field gets the focus, and one that kept it gets its keyboard back', () => {
  const focus = jest.fn();
  focusField({ isFocused: () => false, focus } as unknown as TextInput);
  expect(KeyboardController.setFocusTo).not.toHaveBeenCalled();
  focusField({ isFocused: () => true, focus } as unknown as TextInput);
  expect(KeyboardController.setFocusTo).toHaveBeenCalledWith('current');
  // Still one call, from the first field: the focused one goes through the controller alone.
  expect(focus).toHaveBeenCalledTimes(1);
});
