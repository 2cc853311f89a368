import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Button } from '@/ui/button';

/** The two ways out of a small form, one at each side. A running `onConfirm` takes no second press. */
export function CancelConfirm({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => unknown }) {
  const localize = useLocalize();
  const look = { style: styles.button, textStyle: styles.text };
  return (
    <View style={styles.row}>
      <Button title={localize('dialog.picker.button1')} kind="quiet" onPress={onCancel} {...look} />
      <Button title={localize('dialog.picker.button2')} onPress={onConfirm} {...look} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'space-between', gap: 12 },
  button: { flexShrink: 1, minHeight: 40 },
  text: { fontSize: 14 },
});
