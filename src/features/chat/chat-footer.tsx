/*
 * Builds the foot of the chat: a strip about the ban when the character is banned, then the
 * composer, then the action bar. The bottom inset is taken as padding inside the card, so the
 * card's colour reaches under the system's bar while the content stays above it. A press on the
 * strip opens the community guide.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { BANGUIDANCE_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon383, Icon384 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { ActionBar } from './action-bar';
import { useIsBanned } from './character-face';
import { Composer } from './composer';

export function ChatFooter() {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isBanned = useIsBanned();
  return (
    <View style={[styles.footer, { backgroundColor: theme.colors.card, paddingBottom: bottom }]}>
      {isBanned && <BannedStrip />}
      <Composer />
      <ActionBar />
    </View>
  );
}

function BannedStrip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { text, strong } = theme.colors;
  return (
    <Press
      onPress={() => {
        // The event is not awaited, so the page opens at once.
        void triggerEvent(BANGUIDANCE_CLICK);
        openPage('/community-guide');
      }}
      style={[styles.strip, { backgroundColor: strong }]}
    >
      <Icon383 width={24} height={24} color={text} />
      <Font style={[styles.notice, { color: text }]}>{localize('chat.roleBannedTxt')}</Font>
      <Icon384 width={16} height={16} color={text} />
    </Press>
  );
}

/**
 * `flex: 1` on the notice lets a long translation wrap between the two icons, and the strip then
 * grows beyond its 44.
 */
const styles = StyleSheet.create({
  footer: { boxShadow: '0 -1px 8px rgba(44,33,38,0.06)' },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 15 },
  notice: { flex: 1, paddingVertical: 6 },
});
