/*
 * Shows an ID card over a darkened, blurred background and saves a picture of it to the gallery.
 * The card is mounted at once but stays hidden behind a spinner, with saving disabled, until it
 * reports that it is ready. Saving then captures that same mounted view, tells the result in a
 * toast and closes the dialog. Leaving and saving both end in the caller's `close`, and each sends
 * its own analytics event.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { openAppSettings } from '@/platform/app-settings';
import { blurBehind, captureView } from '@/platform/capture';
import { addToGallery, mayAddToGallery } from '@/platform/gallery';
import { logFailure } from '@/platform/log';
import { useWindowSize } from '@/platform/window';

import { Button, IconButton } from '../button';
import { Mask, Overlay } from '../popups/overlay';
import { Font } from '../text/font';
import type { IdCardRequest } from './open-id-card';
import { CARD_HEIGHT, CARD_WIDTH, PersonaIdCard } from './persona-id-card';
import { Stars } from './stars';

interface IdCardDialogProps {
  request: IdCardRequest;
  /**
   * Uri of a picture laid over the dark ground; with null only that ground and the shade are
   * drawn.
   */
  backdrop: string | null;
  visible: boolean;
  /** False when the card was closed already. */
  close: () => boolean;
}

export function IdCardDialog({ request, backdrop, visible, close }: IdCardDialogProps) {
  const localize = useLocalize();
  const { width } = useWindowSize();
  const insets = useSafeAreaInsets();
  // Set by the card and never reset here, so only a fresh mount waits again.
  const [ready, setReady] = useState(false);
  const card = useRef<View>(null);
  const { data, meta, onSave } = request;
  // A card just created gets a heading and its own description; others get the text for sharing.
  const isNew = meta?.source === 'create';

  // Not awaited, so analytics cannot hold up the dialog. Without `meta`, a card named "Mira" is
  // reported with an empty id, the name "Mira" and the source as the word "null".
  const tell = (event: string) =>
    void triggerEvent(event, {
      characterid: meta?.roleId ?? '',
      charactername: meta?.roleName ?? data.name,
      source: meta?.source ?? 'null',
    });

  // Serves the back action, a tap outside and the close button. A second one finds the card closed
  // already and gets false, so the event is sent once.
  const leave = () => {
    if (close()) tell('idcard_close');
  };

  async function save() {
    tell('idcard_save');
    try {
      if (await mayAddToGallery()) {
        // The permission question can take a while, and the card may be unmounted by then. The
        // throw leads to the error toast below.
        if (!card.current) throw new Error('the card is gone');
        await addToGallery(await captureView(card.current));
        showToast({
          type: 'success',
          text1: localize('role.idCardModal.toastSaveTitle'),
          text2: localize('role.idCardModal.toastSaveSubtitle'),
        });
        // Reached only once the picture is in the gallery, not after a refusal or a failed
        // capture.
        onSave?.();
      } else {
        // A refused permission is no exception, so it gets its own toast, and a press on that
        // opens the settings.
        showToast({
          type: 'error',
          text1: localize('role.idCardModal.toastPermissionTitle'),
          text2: localize('role.idCardModal.toastPermissionSubtitle'),
          onPress: openAppSettings,
        });
      }
    } catch (error) {
      logFailure('ID card not saved', error);
      showToast({
        type: 'error',
        text1: localize('role.idCardModal.toastSaveErrorTitle'),
        text2: localize('role.idCardModal.toastSaveErrorSubtitle'),
      });
    }
    // Runs after success, refusal and failure alike. It bypasses `leave`, so a save is not counted
    // as a close too.
    close();
  }

  // A window 375 wide gives a frame of 335 by about 377; from 413 on it stays at 373 by 420.
  const frameWidth = Math.min(width - 2 * EDGE, 373);
  // Later children lie above earlier ones, so the page covers the clear `Mask`. Its `box-none`
  // lets a tap beside the card fall through to the mask and close the dialog.
  return (
    <Overlay visible={visible} mask={false} onBack={leave}>
      <View style={[StyleSheet.absoluteFill, styles.night, blurBehind]} />
      {!!backdrop && <Image source={{ uri: backdrop }} blurRadius={4} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Mask clear onPress={leave} />
      <View pointerEvents="box-none" style={styles.page}>
        {isNew && (
          <View pointerEvents="none" style={styles.heading}>
            <Font accessibilityRole="header" style={styles.text}>
              {localize('role.idCardModal.title')}
            </Font>
            <Font style={styles.text}>{localize('role.idCardModal.subtitle')}</Font>
          </View>
        )}
        <View
          pointerEvents="box-none"
          style={[styles.frame, { width: frameWidth, height: frameWidth * FRAME_RATIO }]}
        >
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <Image source={require('@assets/id-card/frame.png')} resizeMode="stretch" style={styles.fill} />
            <Stars />
          </View>
          {!ready && <ActivityIndicator color="#ff7fa0" style={StyleSheet.absoluteFill} />}
          <View
            style={[
              styles.card,
              { transform: [{ scale: Math.min(1, (frameWidth - 24) / CARD_WIDTH) }] },
              !ready && styles.hidden,
            ]}
          >
            <PersonaIdCard ref={card} data={data} onReady={() => setReady(true)} />
          </View>
        </View>
        <View pointerEvents="none" style={{ width: frameWidth }}>
          <Font style={styles.text}>
            {localize(isNew ? 'role.idCardModal.description' : 'role.idCardModal.shareDescription')}
          </Font>
        </View>
        <Button
          title={localize('role.idCardModal.saveButton')}
          disabled={!ready}
          onPress={save}
          style={[styles.save, { width: frameWidth }]}
        />
      </View>
      <IconButton
        label={localize('common.spoken.close')}
        onPress={leave}
        style={[styles.close, { top: Math.max(42, insets.top) }]}
      >
        <Icon224 width={15} height={15} color="#fff" />
      </IconButton>
    </Overlay>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads; the component needs it only
 * when it renders.
 */
const EDGE = 20;
/**
 * Height to width. The frame picture is stretched to its box, so this ratio keeps its shape the
 * same at every width.
 */
const FRAME_RATIO = 420 / 373;

/**
 * `hidden` uses opacity because the card has to stay mounted: otherwise its `onReady` would never
 * come.
 */
const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  night: { backgroundColor: 'rgba(0,0,0,0.8)' },
  shade: { backgroundColor: 'rgba(0,0,0,0.45)' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, paddingHorizontal: EDGE },
  heading: { gap: 4, marginBottom: -6, alignItems: 'center' },
  text: {
    fontSize: 14,
    lineHeight: 20,
    color: '#fff',
    textShadowColor: 'rgba(240,132,157,0.8)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 8,
  },
  frame: { borderRadius: 24, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: 16,
    boxShadow: '0 12px 32px rgba(60,16,48,0.35)',
  },
  hidden: { opacity: 0 },
  save: { marginTop: 2 },
  close: { position: 'absolute', right: 6 },
});
