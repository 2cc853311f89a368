/*
 * Shows the price of a voice in a dialog whose visibility comes from the chat state. Every way out
 * goes through closeVoiceToast, which stores the mark that knowsVoicePrice looks for, so a later
 * press on a voice is no longer held back. The price itself is read from the app config, which is
 * requested here if the price is missing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { FIRSTVOICE_SETTING } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconVoice1 } from '@/icons/discovery-icons';
import { Icon58 } from '@/icons/icon-set';
import { updateShowMorePopup } from '@/state/chat';
import { configValue, getAppConfigAction } from '@/state/config';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { closeVoiceToast } from './first-voice';

/**
 * Stands in for the price until the config request has come back.
 */
const USUAL_COST = 10;

/** Tells, once on a device, what a voice costs and where it is switched off. */
export function VoiceToast() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showVoiceToast);
  const { brand, brandSoft, muted } = theme.colors;
  const line = [styles.line, theme.font.font14];

  // Following the link counts as having been told the price, just like the button, so the toast is
  // closed with its mark before the settings popup opens.
  const toSettings = () => {
    closeVoiceToast();
    store.dispatch(updateShowMorePopup(true));
    void triggerEvent(FIRSTVOICE_SETTING);
  };

  return (
    <Dialog
      visible={visible}
      onClose={closeVoiceToast}
      buttons={[{ title: localize('chat.voiceToast.button'), onPress: closeVoiceToast }]}
    >
      <View style={[styles.disc, { backgroundColor: brandSoft }]}>
        <IconVoice1 width={28} height={28} color={brand} />
      </View>
      <Price />
      <Font style={line}>{localize('chat.voiceToast.label2')}</Font>
      <View>
        <Font style={[line, { color: muted }]}>{localize('chat.voiceToast.label3')}</Font>
        <Press accessibilityRole="link" hitSlop={10} onPress={toSettings}>
          <Font style={[line, theme.fontWeight.semibold, { color: brand }]}>
            {`${localize('chat.voiceToast.label4')} >>>`}
          </Font>
        </Press>
      </View>
    </Dialog>
  );
}

function Price() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Stays undefined while the config has no voice_config or that has no cost.
  const cost = useAppSelector(
    ({ config }) => configValue<{ cost?: number }>(config.config, 'voice_config')?.cost,
  );
  const isKnown = cost !== undefined;
  const [hasAsked, setAsked] = useState(false);
  // Asks for the config only while the price is unknown. Once it arrives in the store, the
  // selector above draws it and the effect has no more to do.
  useEffect(() => {
    if (!isKnown) void store.dispatch(getAppConfigAction()).then(() => setAsked(true));
  }, [isKnown]);

  // A known cost is shown as it is, even 0. Without one the text is 10 before the answer and empty
  // after it, so that a guess does not stay on as the price.
  const bold = [theme.font.font18, theme.fontWeight.semibold];
  return (
    <View style={styles.price}>
      <Font style={bold}>{localize('chat.voiceToast.label1')}</Font>
      <Font style={[bold, theme.fontColor.color1]}>{cost ?? (hasAsked ? '' : USUAL_COST)}</Font>
      <Icon58 width={18} height={15} color={theme.colors.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 5 },
  line: { textAlign: 'center', lineHeight: 22 },
});
