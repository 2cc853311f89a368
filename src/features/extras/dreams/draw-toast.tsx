/*
 * Shows the question before a paid draw as an overlay, with a tick box that switches the question
 * off for later draws. Confirming stores the tick if it is set and then draws; the end of the draw
 * closes the overlay through the owner's callback. The owner holds the visibility, so the mask,
 * the close mark, the back action and a finished draw all go through the same callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DREAM_PLAY_COST } from '@/core/api/dream';
import { DREAM_RADIO_NOT_SHOW_KEY } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { Radio } from '@/ui/form/radio';
import { CloseMark } from '@/ui/popups/close-mark';
import { Mask, Overlay } from '@/ui/popups/overlay';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import type { DreamPlace } from './catch-dream';
import { DrawButton } from './draw-button';
import { DIMMED, GOLD, WHITE } from './dream-look';
import { GildedPanel } from './gilded';
import { DRAW_DELAY_MS, useDreamDraw } from './use-dream-draw';

interface DrawToastProps {
  visible: boolean;
  place: DreamPlace;
  onClose: () => void;
}

/** Asks before a draw that costs hearts, and runs it. Closing it drops a press that has not acted yet. */
export function DrawToast({ visible, place, onClose }: DrawToastProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Ticked from the start: whoever confirms without touching the box is not asked again.
  const [isTicked, setTicked] = useState(true);
  // This draw state is separate from that of the control which opened the question, so the spinner
  // here follows the draw started here.
  const { isDrawing, draw } = useDreamDraw(place, { coolsDown: true, onEnded: onClose });
  const confirm = () => {
    // Stored before the draw and regardless of its outcome. Closing without confirming stores
    // nothing, even with the box ticked.
    if (isTicked) storage.set(DREAM_RADIO_NOT_SHOW_KEY, 'Y');
    draw();
  };
  // The visibility is handed over so that a delayed press is dropped once the overlay has closed;
  // otherwise a paid draw could still start after the user had backed out.
  const press = useDelayedPress(confirm, DRAW_DELAY_MS, visible);

  return (
    <Overlay visible={visible} mask={false} onBack={onClose}>
      <View style={styles.centre}>
        <Mask onPress={onClose} />
        <GildedPanel style={styles.panel}>
          <Font
            accessibilityRole="header"
            style={[theme.font.font18, theme.fontWeight.semibold, WHITE, styles.title]}
          >
            {localize('dream.confirm_draw_toast.title')}
          </Font>
          <Font style={[theme.font.font14, DIMMED, styles.text]}>
            {localize('dream.confirm_draw_toast.content', { cost: DREAM_PLAY_COST })}
          </Font>
          <Radio
            label={localize('dream.confirm_draw_toast.tips')}
            checked={isTicked}
            onChecked={setTicked}
            activeColor={GOLD}
            inActiveColor={GOLD}
            labelStyle={[DIMMED, styles.tick]}
          />
          <DrawButton
            title={localize('dream.confirm_draw_toast.button')}
            freeLeft={0}
            busy={isDrawing}
            onPress={press}
          />
          <View style={styles.close}>
            <CloseMark onPress={onClose} />
          </View>
        </GildedPanel>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: { width: 317, maxWidth: '90%', gap: 14, paddingHorizontal: 30, paddingVertical: 36 },
  title: { marginHorizontal: 30, textAlign: 'center' },
  text: { lineHeight: 22, textAlign: 'center' },
  tick: { marginVertical: 4 },
  close: { position: 'absolute', top: 20, right: 16, width: 48, height: 48 },
});
