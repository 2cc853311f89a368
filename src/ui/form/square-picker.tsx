import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';

import { HelpTip } from '../popups/help-tip';
import { Sheet } from '../popups/sheet';
import { Press } from '../press';
import { Font } from '../text/font';
import { Wheel, type WheelItem } from './wheel';

interface SquarePickerProps<Value> {
  visible?: boolean;
  items: readonly WheelItem<Value>[];
  /** Its first element is marked when the picker opens. */
  selectedValue: readonly Value[];
  /** Gets the empty text when nothing was marked and the wheel was not turned. */
  onConfirm: (value: Value | '') => unknown;
  onCancel: () => void;
  title?: string;
  /** A help mark beside the title. */
  tip?: string;
}

/** One value out of a list. The caller closes it, in `onConfirm` as well as in `onCancel`. */
export function SquarePicker<Value extends string | number>(props: SquarePickerProps<Value>) {
  const { visible = false, items, selectedValue, onConfirm, onCancel, title, tip } = props;
  const { theme } = useTheme();
  const localize = useLocalize();
  const [open, setOpen] = useState(false);
  const [choice, setChoice] = useState<Value | ''>('');
  if (visible !== open) {
    setOpen(visible);
    // A turn that was not confirmed is forgotten.
    if (visible) setChoice(selectedValue[0] ?? '');
  }
  const buttonText = [theme.font.font16, theme.fontWeight.semibold];
  return (
    <Sheet visible={visible} onClose={onCancel} height="45%" style={styles.sheet}>
      <View style={styles.buttons}>
        <Press onPress={onCancel} style={styles.button}>
          <Font style={[buttonText, theme.fontColor.color6]}>{localize('dialog.picker.button1')}</Font>
        </Press>
        <Press onPress={() => onConfirm(choice)} style={styles.button}>
          <Font style={[buttonText, theme.fontColor.color1]}>{localize('dialog.picker.button2')}</Font>
        </Press>
      </View>
      {!!title && (
        <View style={styles.title}>
          <Font style={[theme.font.font16, theme.fontWeight.semibold]}>{title}</Font>
          {!!tip && <HelpTip text={tip} />}
        </View>
      )}
      <View style={styles.wheel}>
        <Wheel items={items} value={choice} onTurn={setChoice} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 320 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8, paddingTop: 8 },
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  wheel: { flex: 1, justifyContent: 'center' },
});
