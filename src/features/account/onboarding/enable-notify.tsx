/*
 * Draws the full-page offer of push messages, with a way to skip at the top and a button at the
 * bottom. Mounting the page writes a flag to the device, and the submit step of onboarding looks
 * for that flag before it picks its next page, so seeing the offer counts whatever is pressed.
 * Both ways out end in enterApp; the button first starts handing over a push token.
 */
import { useFocusEffect } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { enterApp } from '@/core/navigation';
import { addTokenForPushNotificationV2 } from '@/core/push-token';
import { ON_BOARDING_ENABLE_NOTIFICATION } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { Icon102 } from '@/icons/icon-set';
import { storage } from '@/platform/storage';
import { onSystemBack } from '@/platform/system-back';
import { useWindowSize } from '@/platform/window';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { SampleNotice } from './sample-notice';

/** Offers push messages, once on each device. */
export function EnableNotify() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  // Below 680 the page saves height: the gap around the text falls from 32 to 12, and the bottom
  // padding follows the inset instead of a fixed 60. An inset of 34 gives 50.
  const isLow = useWindowSize().height < 680;
  const userId = useAppSelector(selectUserId);

  // Written on mount, so leaving the app on this page counts as well. The reader only asks whether
  // the key is null, not what it holds.
  useEffect(() => storage.set(ON_BOARDING_ENABLE_NOTIFICATION, 'true'), []);
  // Passes on the function that onSystemBack returns, so the hold ends when the page loses focus.
  useFocusEffect(() => onSystemBack(() => true));

  const openSetting = () => {
    // Not awaited: the app opens without waiting for the token. Without a user id the call is left
    // out and the app still opens.
    if (userId) void addTokenForPushNotificationV2(userId);
    enterApp();
  };

  return (
    <View style={[styles.page, { paddingTop: top + 8, paddingBottom: isLow ? bottom + 16 : 60 }]}>
      <Press onPress={enterApp} style={styles.skip}>
        <Font style={[theme.font.font16, theme.fontColor.color6]}>{localize('boarding.buttonSkip')}</Font>
      </Press>
      <View style={[styles.middle, { gap: isLow ? 12 : 32 }]}>
        <View style={styles.text}>
          <Icon102 width={60} height={60} color={theme.colors.brand} />
          <Font
            accessibilityRole="header"
            style={[theme.font.font20, theme.fontWeight.semibold, theme.fontColor.color1]}
          >
            {localize('boarding.label1')}
          </Font>
          <Font style={[theme.font.font14, theme.fontColor.color6, styles.why]}>
            {localize('boarding.label2')}
          </Font>
        </View>
        <SampleNotice />
      </View>
      <Button
        title={localize('boarding.buttonSetting')}
        onPress={openSetting}
        style={styles.button}
        textStyle={theme.font.font20}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  skip: { alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  middle: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', paddingBottom: 8 },
  text: { width: 240, alignItems: 'center', gap: 12 },
  why: { textAlign: 'center', lineHeight: 21 },
  button: { width: 315, maxWidth: '90%', minHeight: 55, borderRadius: 28 },
});
