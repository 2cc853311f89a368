import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

/** A browser makes room for its keyboard by itself. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

export const KeyboardAvoidingView = ({ behavior: _, ...rest }: ViewProps & { behavior?: string }) => (
  <View {...rest} />
);

/** A field would lose the focus first, and what it moves would slip away from under the pointer. */
export const KEEPS_FOCUS = { onMouseDown: (event: Event) => event.preventDefault() };

export const GROWS = { fieldSizing: 'content' };
