import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fromLeftEdge, useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Font } from '../text/font';
import { Mask, Overlay } from './overlay';

export interface Point {
  x: number;
  y: number;
}

/** Where a press was, for a popup that opens there. */
export const pointOf = ({ nativeEvent }: GestureResponderEvent): Point => ({
  x: fromLeftEdge(nativeEvent.pageX),
  y: nativeEvent.pageY,
});

/** Between the popup and the edges of the window, or the system's bars. */
const EDGE = 12;
/** From the press to a popup that points at it. */
const CLEAR = 18;
const POINTER = 12;

interface AnchoredProps {
  /** In the window. Without one the popup is closed. */
  at: Point | undefined;
  /** A press beside the popup, or the system's back button. */
  onClose: () => void;
  children: ReactNode;
  /** A corner that points at what was pressed; the popup keeps clear of it. */
  pointer?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A small popup below a point, or above it where the window ends. It dims nothing. */
export function Anchored({ at, onClose, children, pointer = false, style }: AnchoredProps) {
  const { theme } = useTheme();
  const window = useWindowSize();
  const insets = useSafeAreaInsets();
  const [size, setSize] = useState<{ width: number; height: number }>();
  // Kept while the popup fades out.
  const [point, setPoint] = useState(at);
  if (at && at !== point) setPoint(at);

  const { x = 0, y = 0 } = point ?? {};
  const { width = 0, height = 0 } = size ?? {};
  const gap = pointer ? CLEAR : 0;
  const below = y + gap + height + EDGE <= window.height - insets.bottom;
  const top = Math.max(insets.top + EDGE, below ? y + gap : y - gap - height);
  const left = Math.max(EDGE, Math.min(x, window.width - width - EDGE));
  const ground = { backgroundColor: theme.colors.card, borderColor: theme.colors.line };
  return (
    <Overlay visible={!!at} mask={false} onBack={onClose}>
      <Mask clear onPress={onClose} />
      <View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.popup, ground, { left, top, opacity: size ? 1 : 0 }, style]}
      >
        {pointer && (
          <View
            style={[
              styles.pointer,
              ground,
              { left: Math.max(16, Math.min(x - left, width - 16)) - POINTER / 2 },
              below ? styles.up : styles.down,
            ]}
          />
        )}
        {children}
      </View>
    </Overlay>
  );
}

export interface MenuItem {
  label: string;
  onPress: () => unknown;
  icon?: ReactNode;
  /** Takes something away for good. */
  danger?: boolean;
  /** The row that holds now, in a menu of options. */
  chosen?: boolean;
}

interface AnchoredMenuProps extends Omit<AnchoredProps, 'children'> {
  items: readonly MenuItem[];
  labelStyle?: StyleProp<TextStyle>;
}

/** Closes before it acts, so that what a row opens is not hidden by the menu. */
export function AnchoredMenu({ items, labelStyle, onClose, ...rest }: AnchoredMenuProps) {
  const { theme } = useTheme();
  return (
    <Anchored onClose={onClose} {...rest}>
      {items.map(({ label, icon, danger, chosen, onPress }) => (
        <Press
          key={label}
          accessibilityRole="menuitem"
          aria-selected={chosen}
          onPress={() => {
            onClose();
            return onPress();
          }}
          style={styles.row}
        >
          {icon}
          <Font
            style={[
              theme.font.font14,
              chosen && theme.fontWeight.semibold,
              { color: danger ? theme.colors.bad : chosen ? theme.colors.brand : theme.colors.text },
              labelStyle,
            ]}
          >
            {label}
          </Font>
        </Press>
      ))}
    </Anchored>
  );
}

const styles = StyleSheet.create({
  popup: {
    position: 'absolute',
    minWidth: 130,
    maxWidth: '90%',
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 8px 24px rgba(20,12,18,0.18)',
  },
  pointer: { position: 'absolute', width: POINTER, height: POINTER, transform: [{ rotate: '45deg' }] },
  up: {
    top: -POINTER / 2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderLeftWidth: StyleSheet.hairlineWidth,
  },
  down: {
    bottom: -POINTER / 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
