import { hideToast } from '@/core/toast';

import { Press, type PressProps } from '../press';

/** A press on a notice answers it, so it goes: it would cover what the press opens. */
export const Answer = ({ onPress, ...rest }: PressProps) => (
  <Press
    {...rest}
    onPress={(event) => {
      if (onPress) hideToast();
      return onPress?.(event);
    }}
  />
);
