/*
 * Draws a centred notice with a link to the favorites. It takes no message, since all such rows
 * look the same and lead to the same page.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { FAVORITE_CHECK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * The event is not awaited, so the page opens without waiting for it to be sent.
 */
function toCheck() {
  void triggerEvent(FAVORITE_CHECK);
  openPage('/favorites');
}

/** Marks where the user saved a part of the conversation. */
export function MessageCheck() {
  const { theme } = useTheme();
  // The `>>` behind the link is added in the code below and is not part of the translated label.
  const localize = useLocalize();
  return (
    <View style={[styles.notice, theme.background.background17]}>
      <Font>{localize('chat.favoriteCheckLabel')}</Font>
      <Press accessibilityRole="link" hitSlop={14} onPress={toCheck}>
        <Font style={[theme.fontWeight.semibold, theme.fontColor.color13]}>
          {`${localize('chat.toCheckBtnLabel')}>>`}
        </Font>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 2,
    marginVertical: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 14,
  },
});
