import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { handleHaptics } from '@/platform/haptics';
import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { Field } from '../form/field';
import { RichText } from '../text/rich-text';
import { Dialog } from './dialog';

export interface CodePopupProps {
  visible?: boolean;
  /** The caller closes the popup in both cases. "confirm" says nothing about the outcome. */
  onAction: (action: 'cancel' | 'confirm') => void;
  title: string;
  /** What the code is for; links are welcome. */
  lines: string[];
  button: string;
  /** Tells the user what became of the code. With "keep" it stays in the field for another try. */
  redeem: (code: string) => Promise<'keep' | void>;
}

/** Asks for a code. Stays in place while closed, and with it the typed text. */
export function CodePopup({ visible = false, onAction, title, lines, button, redeem }: CodePopupProps) {
  const { theme } = useTheme();
  const [code, setCode] = useState('');

  const confirm = async () => {
    handleHaptics();
    if ((await redeem(code)) !== 'keep') setCode('');
    onAction('confirm');
  };

  const div = { ...theme.font.font14, ...theme.fontColor.color6, ...styles.text };
  return (
    <Dialog visible={visible} onClose={() => onAction('cancel')} title={title}>
      {lines.map((line) => (
        <RichText key={line} html={line} styles={{ div }} />
      ))}
      <View style={[styles.row, { borderColor: theme.colors.line }]}>
        <Field
          accessibilityLabel={title}
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          onChangeText={setCode}
          style={styles.input}
        />
        <Button
          title={button}
          onPress={confirm}
          hitSlop={6}
          style={styles.button}
          textStyle={theme.font.font14}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: 20 },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    marginTop: 8,
  },
  input: { flex: 1, minWidth: 0, backgroundColor: 'transparent' },
  button: { minWidth: 80, minHeight: 32, paddingHorizontal: 10, borderRadius: 16, marginRight: 8 },
});
