/*
 * Asks for a rating once the store's `showAppStorePopup` flag is set. Both buttons record the
 * choice, clear the flag and then lead away, to the survey page or to the app's store page. The
 * flag is the popup's whole state, so whatever sets or clears it elsewhere opens or closes the
 * popup too.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { RATE_POPUP_CLICK, RATE_POPUP_SHOW } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { RECORD_APPEAR_APPSCORE } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { openUrl } from '@/platform/open-url';
import { storage } from '@/platform/storage';
import { updateShowAppStorePopup } from '@/state/chat';
import { configValue } from '@/state/config';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Font } from '@/ui/text/font';

import type { AppScore } from '../session/offers';

/**
 * Also serves `onClose` of the dialog. Closing that way records neither a click nor a time.
 */
const close = () => store.dispatch(updateShowAppStorePopup(false));

function giveFeedback() {
  void triggerEvent(RATE_POPUP_CLICK, { close: 'feedback' });
  close();
  openPage('/survey');
}

function openAppStore() {
  void triggerEvent(RATE_POPUP_CLICK, { close: '5star' });
  close();
  // The address comes from the configuration in the store at the moment of the press, not from the
  // last drawing. The entry may be absent, hence the optional access.
  void openUrl(configValue<AppScore>(store.getState().config.config, 'app_score')?.androidUrl ?? '');
  // Only the way to the rating leaves this record; after feedback or a plain close the stored time
  // stays as it was.
  storage.set(RECORD_APPEAR_APPSCORE, new Date().toISOString());
}

/** After many replies: asks for a rating of the app, or for what is wrong with it. */
export function AppStorePopup() {
  const { theme } = useTheme();
  const texts = useLocalize()('dialog.appStore');
  const due = useAppSelector(({ chat }) => chat.showPopups.showAppStorePopup);
  useEffect(() => {
    // Depends on `due` alone, so the event goes out when the flag turns on and not again at
    // redrawings for a new theme or language.
    if (due) void triggerEvent(RATE_POPUP_SHOW);
  }, [due]);

  return (
    <FocusedPopup due={due}>
      <Dialog
        visible
        onClose={close}
        title={texts.title}
        buttons={[
          { title: texts.giveFeedback, kind: 'quiet', onPress: giveFeedback },
          { title: texts.rate5Stars, onPress: openAppStore },
        ]}
      >
        <View style={styles.body}>
          <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{texts.subTitle}</Font>
          <AppMark size={70} />
        </View>
      </Dialog>
    </FocusedPopup>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 20 }, text: { textAlign: 'center' } });
