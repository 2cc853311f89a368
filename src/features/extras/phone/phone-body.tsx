/*
 * Draws the page around whatever the phone is showing: a navigation bar with a close button, and
 * below it a case with keys, camera and home bar around a clipped display. The content comes in as
 * children and closing is left to the caller, because the phone's home screen and its apps leave
 * in different ways.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRouteParams } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { light } from '@/theme/palette';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';

/**
 * Shared by the case, its keys, the camera and the home bar, so that they look like one piece.
 */
const CASE = '#2C2126';

/** The page that holds the phone: a top bar with the owner's name, and the case. Put it inside `LightTheme`. */
export function PhoneBody({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const localize = useLocalize();
  // The inset is added to the case's own margin: an inset of 34 leaves 58 below the case, and none
  // leaves 24.
  const { bottom } = useSafeAreaInsets();
  // Read from the current route, not from a prop, so each screen that uses this body must carry
  // `roleName` in its parameters, or the title is built with an empty name.
  const { roleName = '' } = useRouteParams<'/phone-index'>();
  // Order matters in the case: the camera and the home bar come after the display so that they are
  // painted over it, and they ignore touches so that the content beneath still gets them.
  return (
    <View style={styles.page}>
      <Navigation
        bottomLine={false}
        adaptTheme={false}
        left={<View style={styles.side} />}
        title={localize('chat.phoneTitle', { MYCODE: roleName })}
        right={
          <IconButton label={localize('common.spoken.close')} onPress={onClose} style={styles.side}>
            <Icon224 width={12} height={12} color={light.text} />
          </IconButton>
        }
      />
      <View style={[styles.case, { marginBottom: bottom + 24 }]}>
        <View style={[styles.key, styles.volume]} />
        <View style={[styles.key, styles.power]} />
        <View style={styles.display}>{children}</View>
        <View pointerEvents="none" style={styles.camera} />
        <View pointerEvents="none" style={styles.homeBar} />
      </View>
    </View>
  );
}

/**
 * The display's radius of 34 is the case's 40 less its padding of 6, which keeps the two curves
 * parallel. Change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: light.card },
  side: { minWidth: 50 },
  case: { flex: 1, marginHorizontal: 30, padding: 6, borderRadius: 40, backgroundColor: CASE },
  display: { flex: 1, borderRadius: 34, overflow: 'hidden', backgroundColor: light.soft },
  key: { position: 'absolute', width: 4, borderRadius: 2, backgroundColor: CASE },
  volume: { left: -3, top: 120, height: 84 },
  power: { right: -3, top: 150, height: 56 },
  camera: {
    position: 'absolute',
    top: 15,
    alignSelf: 'center',
    width: 76,
    height: 20,
    borderRadius: 10,
    backgroundColor: CASE,
  },
  homeBar: {
    position: 'absolute',
    bottom: 14,
    alignSelf: 'center',
    width: 96,
    height: 4,
    borderRadius: 2,
    backgroundColor: CASE,
  },
});
