import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { Font } from '../text/font';
import { CloseMark } from './close-mark';
import { BoxLayout, COMMON_STYLE, Mask, Overlay } from './overlay';

export interface DialogButton {
  title: string;
  /** While the promise that it returns is pending, the button takes no further press. */
  onPress: () => unknown;
  kind?: 'primary' | 'quiet';
  disabled?: boolean;
  icon?: ReactNode;
  testID?: string;
}

interface DialogProps {
  visible: boolean;
  /** A press beside the card, or the system's back button. Left out, only the buttons close the dialog. */
  onClose?: () => void;
  /** The back button alone, for a dialog that a press beside it must not close. */
  onBack?: () => void;
  /** Draws a close mark in the corner, and is called when it is pressed. */
  onCloseMark?: () => void;
  title?: string;
  /** A plain text, or whatever the dialog is about. It scrolls where the screen is too small for it. */
  children?: ReactNode;
  /** A part of the content scrolls by itself and gives way, so that the rest stays in view. */
  hasOwnScroll?: boolean;
  /** The one that goes on comes last. Side by side, or stacked with that one on top when a title is too long. */
  buttons?: readonly DialogButton[];
  boxStyle?: StyleProp<ViewStyle>;
}

/** A card in the middle of the dimmed screen. It moves out of the keyboard's way and is never higher than the screen. */
export function Dialog({
  visible,
  onClose,
  onBack = onClose,
  onCloseMark,
  title,
  children,
  hasOwnScroll,
  buttons = [],
  boxStyle,
}: DialogProps) {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const room = { marginTop: top + EDGE, marginBottom: bottom + EDGE };
  const content = typeof children === 'string' ? <DialogText>{children}</DialogText> : children;
  return (
    <Overlay visible={visible} mask={false} onBack={onBack}>
      {/* The keyboard covers the system's bar, so the room kept free for that bar goes behind it. */}
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.centre}>
        <Mask onPress={onClose} />
        <BoxLayout boxStyle={[styles.box, room, boxStyle]}>
          {!!title && (
            <Font
              accessibilityRole="header"
              style={[
                theme.font.font18,
                theme.fontWeight.semibold,
                styles.title,
                onCloseMark && styles.clearOfMark,
              ]}
            >
              {title}
            </Font>
          )}
          {hasOwnScroll || !content ? (
            content
          ) : (
            <ScrollView
              persistentScrollbar
              keyboardShouldPersistTaps="handled"
              style={styles.body}
              contentContainerStyle={styles.content}
            >
              {content}
            </ScrollView>
          )}
          {buttons.length > 0 && (
            <View style={styles.buttons}>
              {buttons.map((button) => (
                <Button key={button.title} {...button} style={styles.button} textStyle={theme.font.font14} />
              ))}
            </View>
          )}
          {onCloseMark && <CloseMark onPress={onCloseMark} />}
        </BoxLayout>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** A dialog's plain text, for a dialog that holds more than that. */
export function DialogText({ children }: { children: string }) {
  const { theme } = useTheme();
  return <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{children}</Font>;
}

const EDGE = 20;
/** What scrolls reaches to the card's edges, or it would cut the badges that stick out of a button. */
const INDENT = COMMON_STYLE.box.paddingHorizontal;

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { flexShrink: 1, gap: 12 },
  body: { flexGrow: 0, marginHorizontal: -INDENT },
  content: { gap: 12, paddingHorizontal: INDENT },
  title: { textAlign: 'center', lineHeight: 25 },
  text: { textAlign: 'center', lineHeight: 22 },
  clearOfMark: { marginHorizontal: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 12, marginTop: 12 },
  // Half of the row less the gap, so a title that needs more wraps the row.
  button: { flexGrow: 1, minWidth: '47%', maxWidth: '100%', minHeight: 44, paddingHorizontal: 12 },
});
