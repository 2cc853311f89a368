/*
 * Shows that work is going on, at the reach the caller needs: over one parent, over the screen, or
 * as a strip at a list's top. Each component follows a flag from its caller and keeps no state of
 * its own; the two overlays leave showing and hiding to `Overlay`.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { LoadingAnimation } from './loading-animation';
import { Overlay } from './popups/overlay';

interface LoadingProps {
  visible?: boolean;
  /** A background other than the page's. */
  bgConfig?: StyleProp<ViewStyle>;
}

/** Covers its parent while a page's data loads. */
export function Loading({ visible = false, bgConfig }: LoadingProps) {
  const { theme } = useTheme();
  // Stands after the hook, which has to run on every render. Returning null unmounts the
  // animation, so it does not loop unseen.
  if (!visible) return null;
  // `bgConfig` comes last and so wins over the theme's background.
  return (
    <View style={[styles.cover, theme.background.background12, bgConfig]}>
      <LoadingAnimation size={150} />
    </View>
  );
}

/** Blocks the whole screen during an action. */
export function LoadingOverlay({
  visible = false,
  animationType = 'fade',
}: {
  visible?: boolean;
  animationType?: 'fade' | 'none';
}) {
  const { theme } = useTheme();
  return (
    <Overlay visible={visible} animationType={animationType}>
      <View style={styles.centre}>
        <View style={[styles.card, styles.shadow, theme.background.background1]}>
          <LoadingAnimation size={120} />
        </View>
      </View>
    </Overlay>
  );
}

/** The same, with no more than a spinner. */
export const SpinnerOverlay = ({ visible = false }: { visible?: boolean }) => (
  <Overlay visible={visible}>
    <View style={styles.centre}>
      <View style={styles.card}>
        <ActivityIndicator color="#F0849D" />
      </View>
    </View>
  </Overlay>
);

/** The header that a list opens while it is pulled to refresh. */
export const ScrollLoading = ({ isRefreshing }: { isRefreshing: boolean }) => (
  <View style={[styles.header, { height: isRefreshing ? 100 : 0 }]}>
    {isRefreshing && <LoadingAnimation size={100} />}
  </View>
);

/**
 * The card's 160 less 20 of padding on each side leaves 120, just the `size` that `LoadingOverlay`
 * draws. `header` hides what overflows, so at height 0 nothing of it shows; open, its 100 matches
 * the animation inside.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: 160,
    height: 160,
    padding: 20,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: { boxShadow: '0 2px 4px rgba(0,0,0,0.25)' },
  header: { width: '100%', overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
