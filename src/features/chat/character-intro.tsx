/*
 * Introduces the open character with its face, name, introduction and back story, read from
 * `roleInfo` in the store. The face is a button that runs `toRole`. The introduction and the back
 * story are left out when empty; the first is drawn as plain text, while the second goes through
 * `transformHtml` and is rendered as HTML.
 */
import { StyleSheet, View } from 'react-native';

import { transformHtml } from '@/core/text/display-html';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';

import { CharacterFace } from './character-face';
import { nameRegularizer, SHOWN_NAME } from './name-regularizer';
import { toRole } from './to-role';

/** Stands above the first message, once everything older is loaded. */
export function CharacterIntro() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Each value has its own selector, so a change elsewhere in `roleInfo` does not by itself draw
  // the intro again.
  const name = useAppSelector(({ role }) => role.roleInfo?.role_name);
  const introduction = useAppSelector(({ role }) => role.roleInfo?.introduction);
  const story = useAppSelector(({ role }) => role.roleInfo?.back_story);
  return (
    <View style={styles.intro}>
      <Press
        onPress={toRole}
        accessibilityLabel={name}
        style={[styles.face, { borderColor: theme.colors.card }]}
      >
        <CharacterFace size={68} />
      </Press>
      <Font style={[theme.font.font16, theme.fontWeight.semibold]}>{nameRegularizer(name, SHOWN_NAME)}</Font>
      {!!introduction && <Font style={[styles.text, { color: theme.colors.muted }]}>{introduction}</Font>}
      {!!story && (
        <View style={[styles.story, { backgroundColor: theme.colors.card }]}>
          <Font
            style={[theme.font.font14, theme.fontWeight.semibold]}
          >{`${localize('role.backstory')}: `}</Font>
          <Html source={{ html: transformHtml(story) }} colors="theme" />
        </View>
      )}
    </View>
  );
}

/**
 * The face is 68 wide and its border adds 3 on each side, 74 in all: a radius of 40 is more than
 * half of that, 37, so the ring is a full circle.
 */
const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 8, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 20 },
  face: { borderWidth: 3, borderRadius: 40 },
  text: { textAlign: 'center', lineHeight: 18 },
  story: { alignSelf: 'stretch', marginTop: 8, padding: 14, borderRadius: 12, gap: 4 },
});
