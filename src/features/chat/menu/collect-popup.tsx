/*
 * Asks for a title and saves the checked messages under it. The count, the id and the title are
 * state of `Form`, so they last as long as that form is mounted. Confirming passes the id and the
 * title to `collect` along with the chat; the messages themselves are not passed.
 */
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';
import { Label } from '@/ui/form/label';
import { Sheet } from '@/ui/popups/sheet';
import { Font } from '@/ui/text/font';
import { useFocusSoon } from '@/ui/use-focus-soon';

import { Couple } from '../affinity/couple';
import { CancelConfirm } from '../cancel-confirm';
import { checkedMessages } from '../session/selection';
import { useChat } from '../session/use-chat';
import { closeCollectPopup, collect } from './message-actions';

/** Saves the chosen messages among the favourites, under a title. */
export function CollectPopup() {
  const visible = useAppSelector(({ chat }) => chat.showPopups.showCollectPopup);
  return (
    <Sheet visible={visible} onBack={closeCollectPopup} height="auto" style={styles.sheet}>
      <Form />
    </Sheet>
  );
}

function Form() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const chat = useChat();
  // Counted once, when the form is mounted: the number does not follow later changes to the
  // selection.
  const [count] = useState(() => checkedMessages().length);
  // Made once for each mounted form, so a second try from the same form carries the same id.
  const [formId] = useState(randomUUID);
  const [title, setTitle] = useState('');
  const field = useFocusSoon(100);
  const label = localize('chat.collectDialog.titleLabel');
  // The `Pressable` fills the form and dismisses the keyboard when a tap lands beside the
  // controls. It stands first so that the buttons and the field lie above it and get their own
  // touches, and the count has `pointerEvents` set to none so that taps on it reach the
  // `Pressable` too.
  return (
    <View style={styles.form}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={StyleSheet.absoluteFill}
      />
      <CancelConfirm onCancel={closeCollectPopup} onConfirm={() => collect(chat, { formId, title })} />
      <View pointerEvents="none">
        <Couple>
          <Font style={[theme.font.font24, theme.fontWeight.semibold, theme.fontColor.color1]}>{count}</Font>
          <Font style={theme.fontColor.color6}>{localize('favorites.dialoges.label')}</Font>
        </Couple>
      </View>
      <View>
        <Label label={label} required wrapStyle={styles.label} />
        <Field ref={field} accessibilityLabel={label} value={title} onChangeText={setTitle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the keyboard of a small phone the form needs more than its share of what is left.
  sheet: { minHeight: '75%' },
  form: { flexGrow: 1, gap: 20, paddingVertical: 12, paddingHorizontal: 20 },
  label: { paddingBottom: 10 },
});
