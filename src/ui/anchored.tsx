import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from './font';
import { Mask, Overlay } from './overlay';
import { Press } from './press';

export interface Point {
  x: number;
  y: number;
}

/** Between the popup and the edges of the window. */
const EDGE = 12;

interface AnchoredProps {
  /** In the window. Without one the popup is closed. */
  at: Point | undefined;
  /** A press beside the popup. */
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A small popup below a point, or above it where the window ends. It dims nothing. */
export function Anchored({ at, onClose, children, style }: AnchoredProps) {
  const { theme } = useTheme();
  const window = useWindowDimensions();
  const [size, setSize] = useState<{ width: number; height: number }>();
  // Kept while the popup fades out.
  const [point, setPoint] = useState(at);
  if (at && at !== point) setPoint(at);

  const { x = 0, y = 0 } = point ?? {};
  const { width = 0, height = 0 } = size ?? {};
  const below = y + height + EDGE <= window.height;
  return (
    <Overlay visible={!!at} mask={false}>
      <Mask clear onPress={onClose} />
      <View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[
          styles.popup,
          { backgroundColor: theme.colors.card, borderColor: theme.colors.line, opacity: size ? 1 : 0 },
          {
            left: Math.max(EDGE, Math.min(x, window.width - width - EDGE)),
            top: Math.max(EDGE, below ? y : y - height),
          },
          style,
        ]}
      >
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
}

interface AnchoredMenuProps extends Omit<AnchoredProps, 'children'> {
  items: readonly MenuItem[];
}

/** Closes before it acts, so that what a row opens is not hidden by the menu. */
export function AnchoredMenu({ items, onClose, ...rest }: AnchoredMenuProps) {
  const { theme } = useTheme();
  return (
    <Anchored onClose={onClose} {...rest}>
      {items.map(({ label, icon, danger, onPress }) => (
        <Press
          key={label}
          accessibilityRole="menuitem"
          onPress={() => {
            onClose();
            return onPress();
          }}
          style={styles.row}
        >
          {icon}
          <Font style={[theme.font.font14, danger ? theme.fontColor.color60 : theme.fontColor.color5]}>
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
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
