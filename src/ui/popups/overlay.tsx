import { useState, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useTheme } from '@/theme/theme-provider';

import { useScreenFocused } from '../screen-focus';
import { ToastHost } from '../toast/toast-host';

interface OverlayProps {
  visible: boolean;
  /** Dims the screen. Content that fills the screen covers the mask: it brings a mask of its own. */
  mask?: boolean;
  maskClick?: () => void;
  /** The system's back button while the layer is open; nothing happens when left out. */
  onBack?: () => void;
  children?: ReactNode;
  animationType?: 'fade' | 'none';
  statusBarTranslucent?: boolean;
  navigationBarTranslucent?: boolean;
}

/**
 * A layer over the whole screen. It hides while another screen is in front, which it would cover, and comes
 * back with its own. The system's layers are windows apart from the app's: gestures and toasts need hosts here.
 */
export function Overlay(props: OverlayProps) {
  const { mask = true, maskClick, children, animationType = 'fade' } = props;
  const focused = useScreenFocused();
  const open = props.visible && focused;
  // In the browser the layer mounted last lies on top, so it is mounted no earlier than it shows.
  const [mounted, setMounted] = useState(open);
  if (open && !mounted) setMounted(true);
  if (!mounted) return null;

  return (
    <Modal
      transparent
      visible={open}
      onDismiss={() => setMounted(false)}
      onRequestClose={props.onBack}
      animationType={animationType}
      statusBarTranslucent={props.statusBarTranslucent ?? true}
      navigationBarTranslucent={props.navigationBarTranslucent ?? true}
    >
      <GestureHandlerRootView style={styles.fill}>
        {mask && <Mask onPress={maskClick} />}
        {/* First, so that a popup inside this one counts as the later window when both open at once. */}
        {open && <ToastHost />}
        {children}
      </GestureHandlerRootView>
    </Modal>
  );
}

/** Takes every press beside the content, whether or not it does something. */
export const Mask = ({ onPress, clear }: { onPress?: () => void; clear?: boolean }) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onPress={onPress}
    style={[COMMON_STYLE.drawerContainer, styles.mask, clear && styles.clear]}
  />
);

interface BoxLayoutProps {
  children?: ReactNode;
  /** Off: white in both themes. */
  adaptTheme?: boolean;
  boxStyle?: StyleProp<ViewStyle>;
}

/** The card of a dialog. */
export function BoxLayout({ children, adaptTheme = true, boxStyle }: BoxLayoutProps) {
  const { theme } = useTheme();
  return (
    <View style={[COMMON_STYLE.box, adaptTheme ? theme.background.background1 : styles.white, boxStyle]}>
      {children}
    </View>
  );
}

export const COMMON_STYLE = StyleSheet.create({
  drawerContainer: {
    position: 'absolute',
    left: 0,
    top: 0,
    right: 0,
    bottom: 0,
    flex: 1,
    backgroundColor: 'black',
    opacity: 0.6,
  },
  // No colour of its own: no single one can be read on the cards of both themes.
  title: { fontSize: 16, fontWeight: '600' },
  box: {
    position: 'relative',
    width: 317,
    maxWidth: '90%',
    margin: 20,
    paddingHorizontal: 18,
    paddingVertical: 26,
    borderRadius: 12,
    boxShadow: '0 2px 4px rgba(0,0,0,0.25)',
  },
  button: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 10,
  },
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { cursor: 'auto' },
  clear: { backgroundColor: 'transparent' },
  white: { backgroundColor: '#fff' },
});
