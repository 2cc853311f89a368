/*
 * Draws one conversation: the avatar, then a line with name, marks and time above the last
 * message. It keeps no state and handles no press; what it shows follows from the item, the theme
 * and the translations. A ban outweighs the read state in the colour of the text, yet an unread
 * row keeps its red dot even then.
 */
import { StyleSheet, View } from 'react-native';

import type { ConversationItem } from '@/core/api/chat-records';
import { ROLE_STATUS } from '@/core/codes';
import { useLocalize } from '@/i18n/use-localize';
import { Icon332, Icon385 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

/** With whom the user spoke, when, and what was said last. */
export function ConversationRow({ item }: { item: ConversationItem }) {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  // One flag drives the veil, the badge and the colours of name and message, so these cannot
  // disagree.
  const isBanned = item.role_status === ROLE_STATUS.banned;
  // The message is plain only when it is unread and the character is not banned; either condition
  // alone mutes it. The name follows the ban and ignores the read state.
  const { color5: plain, color6: muted } = theme.fontColor;
  return (
    <View style={styles.row}>
      <View>
        <Face address={item.role_avatar_full} size={50} />
        {isBanned && <View style={[styles.veil, isDarkTheme ? styles.darkVeil : styles.lightVeil]} />}
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Font
            numberOfLines={1}
            style={[theme.font.font16, theme.fontWeight.semibold, isBanned ? muted : plain, styles.name]}
          >
            {item.role_name}
          </Font>
          {item.is_pinned && (
            <View accessibilityLabel={localize('common.spoken.pinned')}>
              <Icon332 color={theme.colors.brand} />
            </View>
          )}
          {isBanned && <BannedBadge />}
          <Font numberOfLines={1} style={[muted, styles.time]}>
            {item.time}
          </Font>
        </View>
        <Font
          numberOfLines={1}
          style={[theme.font.font14, item.is_read || isBanned ? muted : plain, styles.message]}
        >
          {item.last_message}
        </Font>
        {!item.is_read && <RedDot dotStyle={styles.dot} />}
      </View>
    </View>
  );
}

function BannedBadge() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.badge, theme.background.background6]}>
      <Icon385 width={11} height={11} color={theme.colors.bad} />
      <Font style={[theme.font.font10, theme.fontWeight.semibold, theme.fontColor.color60]}>
        {localize('chatHistory.banned.label')}
      </Font>
    </View>
  );
}

/**
 * The name takes at most 56% of its line and may shrink further, while the time, with `flexShrink`
 * 0, keeps its width; its automatic left margin holds it at the right edge. The veil's radius of
 * 25 is half the avatar's size of 50, so the two numbers change together. The message leaves 20
 * free on the right for the dot of 10, and its least height keeps a row with an empty message from
 * being lower than the others.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingVertical: 12 },
  veil: { position: 'absolute', inset: 0, borderRadius: 25 },
  darkVeil: { backgroundColor: 'rgba(0,0,0,0.5)' },
  lightVeil: { backgroundColor: 'rgba(255,255,255,0.7)' },
  lines: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { maxWidth: '56%', flexShrink: 1 },
  time: { marginLeft: 'auto', flexShrink: 0 },
  message: { minHeight: 20, marginRight: 20 },
  dot: { right: 0, bottom: 5, width: 10, height: 10 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 18,
    paddingHorizontal: 6,
    borderRadius: 9,
  },
});
