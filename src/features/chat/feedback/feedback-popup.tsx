/*
 * Shows a sheet where the user picks one reason and sends it as a report on a reply. The choice
 * and the description are kept in `Feedback`; `reportReply` finds the reply in the store, sends
 * the report and tells the user the result. The reason 'other' is special: it opens a text field
 * below the list, and the button stays disabled until something is written there.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInput } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { IconCheck } from '@/icons/chat-icons';
import { updateShowFeedbackPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { Sheet } from '@/ui/popups/sheet';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { useChat } from '../session/use-chat';
import { SheetHeader } from '../sheets/sheet-header';
import { LONGEST, REASONS, reportReply, type ReportTag } from './report';

/**
 * `void` drops what `dispatch` gives back, so callers of `close` get nothing from it.
 */
const close = () => void store.dispatch(updateShowFeedbackPopup(false));

/** Asks what is wrong with a reply. */
export function FeedbackPopup() {
  const visible = useAppSelector(({ chat }) => chat.showPopups.showFeedbackPopup);
  return (
    <Sheet visible={visible} onClose={close} height="auto" style={styles.sheet}>
      <Feedback />
    </Sheet>
  );
}

function Feedback() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { roleId } = useChat();
  // Undefined until the first choice, which keeps the button disabled.
  const [reason, setReason] = useState<ReportTag>();
  const [description, setDescription] = useState('');
  const list = useRef<ScrollView>(null);
  const isOther = reason === 'other';

  const choose = (tag: ReportTag) => {
    setReason(tag);
    // `reportReply` sends any description that is not empty, so a text written under 'other' would
    // otherwise go along with, say, 'nonsense'.
    if (tag !== 'other') setDescription('');
  };
  // The ref to the list tells whether this form is still mounted: React sets it to null on
  // unmount, and then the flag in the store is left alone.
  const submit = async () => {
    if (reason) await reportReply(roleId, reason, description);
    // A late answer must not close the sheet that was opened for another reply since.
    if (list.current) close();
  };
  // The field ends the list: it stays in view when it grows and when the keyboard takes room.
  const showField = () => {
    if (isOther) list.current?.scrollToEnd();
  };

  // Choosing 'other' adds the field, which changes the size of the content and so calls
  // `showField`; with another reason the list stays where it is. `keyboardShouldPersistTaps` lets
  // a reason be chosen with one tap while the keyboard is up.
  return (
    <>
      <SheetHeader title={localize('chat.feedback.title')} onClose={close} />
      <Font style={[styles.inset, theme.font.font14, theme.fontColor.color6]}>
        {localize('chat.selectReason')}
      </Font>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showField}
        onLayout={showField}
        contentContainerStyle={styles.inset}
      >
        {REASONS.map(({ tag, label }) => (
          <Reason
            key={tag}
            label={localize(`chat.reportReason.${label}`)}
            isChosen={tag === reason}
            isLast={tag === 'other'}
            onPress={() => choose(tag)}
          />
        ))}
        {isOther && <Description value={description} onChange={setDescription} />}
      </ScrollView>
      <Button
        title={localize('chat.feedback.button')}
        disabled={!reason || (isOther && !description)}
        onPress={submit}
        style={styles.submit}
      />
    </>
  );
}

/**
 * `isLast` leaves out the line under the last reason. That row still gets a `borderColor`, but
 * without `lined` its border has no width and nothing is drawn.
 */
function Reason(props: { label: string; isChosen: boolean; isLast: boolean; onPress: () => void }) {
  const { theme } = useTheme();
  const { label, isChosen, isLast, onPress } = props;
  return (
    <Press
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.reason, !isLast && styles.lined, { borderColor: theme.colors.line }]}
    >
      <Font
        style={[
          styles.label,
          theme.font.font14,
          isChosen && [theme.fontWeight.semibold, theme.fontColor.color1],
        ]}
      >
        {label}
      </Font>
      {isChosen && <IconCheck />}
    </Press>
  );
}

/**
 * The text is held by `Feedback`, and typing does not stop at `LONGEST`. 200 characters still
 * count as fine; at 201 the counter reads 201/200 in the `bad` colour, and `reportReply` refuses
 * to send.
 */
function Description({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const field = useRef<TextInput>(null);
  useEffect(() => {
    // A field that keeps the focus without its keyboard would not bring it back at the next tap.
    const listener = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    // The field comes and goes with the choice of 'other', so without this each new choice would
    // leave one more listener behind.
    return () => listener.remove();
  }, []);
  return (
    <>
      <Field
        ref={field}
        multiline
        placeholder={localize('chat.otherReasonPlaceholder')}
        value={value}
        onChangeText={onChange}
        style={styles.field}
      />
      <Font
        style={[styles.counter, { color: value.length > LONGEST ? theme.colors.bad : theme.colors.muted }]}
      >
        {`${value.length}/${LONGEST}`}
      </Font>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '92%' },
  inset: { paddingHorizontal: 20, paddingBottom: 6 },
  reason: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
  lined: { borderBottomWidth: StyleSheet.hairlineWidth },
  label: { flex: 1 },
  field: { minHeight: 72 },
  counter: { marginTop: 4, textAlign: 'right' },
  submit: { marginTop: 8, marginHorizontal: 20, marginBottom: 16 },
});
