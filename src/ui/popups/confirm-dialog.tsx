import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { Radio } from '../form/radio';
import { PriceTag, type Price } from '../price-tag';
import { useBusy } from '../use-busy';
import { useDelayedPress } from '../use-delayed-press';
import { Dialog, DialogText } from './dialog';

const PRESS_DELAY_MS = 500;

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  /** The question. */
  children: string;
  button: string;
  price?: Price;
  /** Ticked at first. Confirming with the tick stores "Y" under the key, which the caller reads before it asks. */
  dontShowAgain?: { label: string; storageKey: string };
  /** The button is busy until the promise that it returns has settled. Closing afterwards is up to the caller. */
  onConfirm: () => unknown;
  onClose: () => void;
}

/** Asks before hearts are spent. The button acts after a short delay; closing the dialog meanwhile cancels it. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { visible, price, dontShowAgain, onClose } = props;
  const { theme } = useTheme();
  const [isTicked, setTicked] = useState(true);
  const [busy, run] = useBusy();
  const confirm = () => {
    if (dontShowAgain && isTicked) storage.set(dontShowAgain.storageKey, 'Y');
    return props.onConfirm();
  };
  const press = useDelayedPress(() => run(confirm), PRESS_DELAY_MS, visible);

  return (
    <Dialog visible={visible} title={props.title} onClose={onClose} onCloseMark={onClose}>
      <DialogText>{props.children}</DialogText>
      {dontShowAgain && (
        <Radio
          label={dontShowAgain.label}
          checked={isTicked}
          onChecked={setTicked}
          activeColor={theme.colors.brandFill}
          labelStyle={theme.fontColor.color6}
        />
      )}
      <View style={styles.action}>
        <Button title={props.button} busy={busy} onPress={press} />
        {price && <PriceTag {...price} />}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  action: { marginTop: 14 },
});
