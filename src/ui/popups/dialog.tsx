import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { Font } from '../text/font';
import { CloseMark } from './close-mark';
import { BoxLayout, Mask, Overlay } from './overlay';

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
  /** A plain text, or whatever the dialog is about. */
  children?: ReactNode;
  /** The one that goes on comes last. Side by side, or stacked with that one on top when a title is too long. */
  buttons?: readonly DialogButton[];
  boxStyle?: StyleProp<ViewStyle>;
}

/** A card in the middle of the dimmed screen. It moves out of the keyboard's way. */
export function Dialog({
  visible,
  onClose,
  onBack = onClose,
  onCloseMark,
  title,
  children,
  buttons = [],
  boxStyle,
}: DialogProps) {
  const { theme } = useTheme();
  return (
    <Overlay visible={visible} mask={false} onBack={onBack}>
      <KeyboardAvoidingView behavior="padding" style={styles.centre}>
        <Mask onPress={onClose} />
        <BoxLayout boxStyle={[styles.box, boxStyle]}>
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
          {typeof children === 'string' ? <DialogText>{children}</DialogText> : children}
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

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { gap: 12 },
  title: { textAlign: 'center', lineHeight: 25 },
  text: { textAlign: 'center', lineHeight: 22 },
  clearOfMark: { marginHorizontal: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 12, marginTop: 12 },
  // Half of the row less the gap, so a title that needs more wraps the row.
  button: { flexGrow: 1, minWidth: '47%', maxWidth: '100%', minHeight: 44, paddingHorizontal: 12 },
});
