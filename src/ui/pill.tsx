import { StyleSheet } from 'react-native';

import { Press, type PressProps } from './press';

/** The small button at the end of a row or a card: a word and perhaps a mark. */
export const Pill = ({ ground, style, ...rest }: PressProps & { ground: string }) => (
  <Press hitSlop={8} {...rest} style={[styles.pill, { backgroundColor: ground }, style]} />
);

const styles = StyleSheet.create({
  pill: {
    minWidth: 84,
    minHeight: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
