/*
 * Draws one persona as a card: a pressable row with its picture and texts, and a menu button laid
 * over the right edge. The card holds no state; the caller says whether it is chosen and handles
 * both presses. The menu button is a sibling of the row, not its child, so it keeps working where
 * the row is disabled for want of an onPress.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { MoreButton } from '@/ui/more-button';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import type { PersonaRow } from './personas';

interface PersonaCardProps {
  persona: PersonaRow;
  /**
   * Colours the outline in every case, but reaches accessibility only together with onPress.
   */
  isChosen: boolean;
  /** Left out where there is nothing to choose a persona for. */
  onPress?: () => void;
  /**
   * Gets the press event too, which the list screen hands to its menu along with the persona.
   */
  onMenu: (event: GestureResponderEvent) => void;
}

export function PersonaCard({ persona, isChosen, onPress, onMenu }: PersonaCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Only the colour differs. The border is 1.5 wide either way, so choosing a card moves nothing.
  const outline = isChosen ? theme.borderColor.borderColor2 : theme.borderColor.borderColor13;
  // The !! before the optional parts turns an empty string into false, since React Native allows
  // no bare string as a child of a View.
  return (
    <View style={[styles.card, theme.background.background1, outline]}>
      <Press
        accessibilityRole={onPress ? 'radio' : 'none'}
        aria-checked={onPress && isChosen}
        disabled={!onPress}
        onPress={onPress}
        style={styles.row}
      >
        <Avatar source={{ uri: fillAvatar(persona.persona_avatar_full) }} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.name]}>
              {persona.persona_name}
            </Font>
            {!!persona.is_default && (
              <Font style={[styles.badge, theme.background.background18, theme.fontColor.color1]}>
                {localize('persona.default.label')}
              </Font>
            )}
          </View>
          {!!persona.persona_gender && (
            <Font style={[theme.fontColor.color6, styles.gender]}>
              {localize('persona.gender.label')} : {persona.persona_gender_label}
            </Font>
          )}
          {!!persona.persona_prompt && <Font style={styles.prompt}>{persona.persona_prompt}</Font>}
        </View>
      </Press>
      <MoreButton about={persona.persona_name} onPress={onMenu} style={styles.more} />
    </View>
  );
}

/**
 * The row keeps 44 free on its right for the menu button, which is out of the flow and would
 * otherwise lie over the texts. The name may shrink, so a long one is cut and leaves room for the
 * badge.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12, borderWidth: 1.5, borderRadius: 16 },
  row: { flexDirection: 'row', gap: 14, padding: 14, paddingRight: 44 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, overflow: 'hidden' },
  gender: { textAlign: 'left' },
  prompt: { fontSize: 13, lineHeight: 19 },
  more: { position: 'absolute', top: 8, right: 0 },
});
