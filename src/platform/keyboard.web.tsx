import type { ReactNode } from 'react';
import { ScrollView, View, type ScrollViewProps, type TextInput, type ViewProps } from 'react-native';

/** A browser makes room for its keyboard by itself. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

export const KeyboardAvoidingView = ({
  behavior: _,
  keyboardVerticalOffset: __,
  ...rest
}: ViewProps & { behavior?: string; keyboardVerticalOffset?: number }) => <View {...rest} />;

export const KeyboardAwareScrollView = ({
  bottomOffset: _,
  ...rest
}: ScrollViewProps & { bottomOffset?: number }) => <ScrollView {...rest} />;

/** A field would lose the focus first, and what it moves would slip away from under the pointer. */
export const KEEPS_FOCUS = { onMouseDown: (event: Event) => event.preventDefault() };

/** Such a field stands in a box of its own, which shows the focus. */
export const GROWS = { fieldSizing: 'content', outlineStyle: 'none' };

export const focusField = (field: TextInput | null) => field?.focus();
