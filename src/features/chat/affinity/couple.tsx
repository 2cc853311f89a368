/*
 * Sets the character and the user's persona side by side, names above and faces below, with the
 * caller's children between the faces. Names come from the store, so the caller passes nothing but
 * the middle part.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { PersonaFace } from '../bubbles/message-user-item';
import { CharacterFace } from '../character-face';

/** The two of the open conversation by name and face, with what they share between them. */
export function Couple({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  // The empty fallbacks keep the word "undefined" out of the joined title while role or persona is
  // not loaded.
  const character = useAppSelector(({ role }) => role.roleInfo?.role_name ?? '');
  const persona = useAppSelector(({ chat }) => chat.currentPersona?.persona_name ?? '');
  return (
    <View style={styles.couple}>
      <Font numberOfLines={1} style={[styles.names, theme.font.font16, theme.fontWeight.semibold]}>
        {`${character} & ${persona}`}
      </Font>
      <View style={styles.faces}>
        <CharacterFace size={60} />
        <View style={styles.between}>{children}</View>
        <PersonaFace size={60} />
      </View>
    </View>
  );
}

/**
 * Two faces of 60 and two gaps of 30 take 180, so a row of 300 leaves 120 for the middle, which
 * may shrink.
 */
const styles = StyleSheet.create({
  couple: { alignSelf: 'stretch', gap: 18 },
  names: { textAlign: 'center' },
  faces: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 30 },
  between: { flexShrink: 1, alignItems: 'center', gap: 2 },
});
