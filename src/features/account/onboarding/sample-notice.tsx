/*
 * Paints the upper part of a phone with a clock, fades it into the page and puts a message card in
 * front. The phone takes its colours from the theme, while the card keeps fixed light ones. All of
 * it is a picture with fixed words, hidden from screen readers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { Font } from '@/ui/text/font';

/** A message as it will look on the locked phone. */
export function SampleNotice() {
  const { theme } = useTheme();
  // The gradient appends 00 to page to get the same colour fully transparent, so page must be a
  // six-digit hex colour: '#112233' becomes '#11223300'. A short form or a colour name would break
  // it.
  const { page, soft, strong, muted } = theme.colors;
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.scene}>
      <View style={[styles.phone, { backgroundColor: soft, borderColor: strong }]}>
        <View style={[styles.camera, { backgroundColor: strong }]} />
        <Font style={[styles.clock, theme.fontWeight.semibold, { color: muted }]}>21:08</Font>
      </View>
      <LinearGradient colors={[`${page}00`, page]} style={styles.fade} />
      <View style={styles.card}>
        <AppMark size={45} />
        <View style={styles.lines}>
          <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>Kivotalk</Font>
          <Font numberOfLines={1} style={styles.text}>
            Isolde just sent you a message
          </Font>
        </View>
      </View>
    </View>
  );
}

/**
 * The phone is taller than the scene on purpose: of its 420, the scene shows 250 and cuts off the
 * rest, and the fade covers the lowest 110 of that. The card is wider than the phone, 89% against
 * 82%, so it stands out on both sides. Its 15% from below is 37.5 at full height and 30 when the
 * scene shrinks to 200.
 */
const styles = StyleSheet.create({
  scene: {
    width: 360,
    maxWidth: '100%',
    height: 250,
    flexShrink: 1,
    alignItems: 'center',
    overflow: 'hidden',
  },
  phone: {
    width: '82%',
    height: 420,
    borderWidth: 8,
    borderRadius: 46,
    alignItems: 'center',
    paddingTop: 12,
  },
  camera: { width: 74, height: 20, borderRadius: 10 },
  clock: { fontSize: 46, lineHeight: 62, marginTop: 10 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 110 },
  card: {
    position: 'absolute',
    // From below: on a low screen the scene shrinks, and the message stays whole.
    bottom: '15%',
    width: '89%',
    height: 78,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 6px 20px rgba(40,10,30,0.18)',
  },
  lines: { flex: 1 },
  title: { color: '#2C2126' },
  text: { fontSize: 13, color: '#5E5E5E' },
});
