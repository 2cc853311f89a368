/*
 * A form for the text of one memory, sent as an edit if the route carries a `memoryId` and as a
 * creation otherwise. The text lives in state, is checked for length on submitting and goes
 * through `saveMemory`; success closes the screen, failure leaves the text in place. Going back
 * with a changed text leads to a dialog first. While the field has focus, chips insert a name at
 * the caret.
 */
import { randomUUID } from 'expo-crypto';
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { createMemoryApi, editMemoryApi, LONGEST_MEMORY } from '@/core/api/memory';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { goBack, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { withTimeout } from '@/core/timing';
import { failureText, sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { focusField, KEEPS_FOCUS, KeyboardAvoidingView } from '@/platform/keyboard';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Counter } from '@/ui/form/counted-field';
import { Field } from '@/ui/form/field';
import { insertAt } from '@/ui/form/insert-at';
import { useCaret } from '@/ui/form/use-caret';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Pill } from '@/ui/pill';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { MemoryRemainToast } from './memory-popups';

/** More than a memory holds, so that a pasted text can be shortened by hand. */
const LONGEST_INPUT = 500;

/**
 * The route's parameters are the component's props, and they are handed on whole to `saveMemory`
 * and to the refresh event.
 */
type Params = RouteParams<'/memory-post'>;

/** Tells whether it was saved; if not, the user has been told why. */
async function saveMemory(content: string, formId: string, params: Params) {
  const { memoryId, convId = '', roleId = '' } = params;
  // An edit needs just the id and the text. A creation also carries the `formId`, which is the
  // same for repeated attempts from one mounted form.
  const call = memoryId
    ? editMemoryApi({ content, memoryId })
    : createMemoryApi({ formId, content, convId, roleId, userId: currentUserId() });
  const { code, msg } = await withTimeout(call, NO_REPLY);
  // Listeners get the parameters that the form was opened with, not the new text. On failure the
  // service's own message comes first; if it is empty, or no reply came, the text for the code is
  // shown.
  if (code === 0) appEvents.emit('memory-refresh', params);
  else sayError((code !== CODES.no_reply && msg) || failureText(code));
  return code === 0;
}

/** Writes a new memory, or with `memoryId` changes one. */
export function MemoryForm(params: Params) {
  const { memoryId, content = '', roleName = '' } = params;
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  // Stands in for the persona's name on the user chip when the route brings none.
  const ownName = useAppSelector(({ user }) => user.user?.user_name);
  // `content` counts only together with a `memoryId`, so a new memory starts empty. This is also
  // what `onBack` compares with.
  const before = memoryId ? content : '';
  // The function is passed uncalled, so it runs once and the id survives rerenders and failed
  // saves.
  const [formId] = useState(randomUUID);
  const [text, setText] = useState(before);
  const [hasFocus, setFocus] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [saving, run] = useBusy();
  const field = useRef<TextInput>(null);
  const caret = useCaret(() => focusField(field.current), text.length);

  // A text of exactly `LONGEST_MEMORY` passes, a longer one is refused with a message, and an
  // empty one does nothing. Nothing is trimmed, so a lone space is sent. The check is needed
  // because the field accepts up to `LONGEST_INPUT`.
  const onSubmit = () => {
    if (text.length > LONGEST_MEMORY)
      sayError(localize('memory.formFieldLength', { MYCODE: LONGEST_MEMORY }));
    else if (text)
      run(async () => {
        Keyboard.dismiss();
        // The user may have left while the call ran, and a plain `goBack` could then close some
        // other screen.
        if (await saveMemory(text, formId, params)) leaveIfOpen(goBack);
      });
  };

  // True means there is nothing to lose. A changed text opens the dialog instead, whose `onLeave`
  // does the going back. Contents are compared, so a change that was typed and undone counts as
  // none.
  const onBack = async () => {
    Keyboard.dismiss();
    setAsking(text !== before);
    return text === before;
  };

  // The new caret position refers to the new text, so the text is set before the caret is moved.
  const insert = (name: string) => {
    const after = insertAt(text, caret.read(), name);
    setText(after.text);
    caret.moveTo(after.caret);
  };

  const placeholder = localize('memory.inputPlaceHolder', { MYCODE: roleName });
  return (
    // The keyboard covers the system's bar, so the room kept free for that bar goes behind it.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      <Navigation
        shadow
        bottomLine={false}
        onBack={onBack}
        title={localize(memoryId ? 'memory.editTitle' : 'memory.createTitle')}
        right={
          <Button
            title={localize('memory.formButton')}
            onPress={onSubmit}
            hitSlop={8}
            style={styles.done}
            textStyle={theme.font.font14}
          />
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Field
          ref={field}
          multiline
          value={text}
          onChangeText={setText}
          maxLength={LONGEST_INPUT}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
          {...caret.props}
          style={[styles.field, theme.background.background1, theme.borderColor.borderColor8]}
        />
        <Counter count={text.length} longest={LONGEST_MEMORY} />
      </ScrollView>
      {hasFocus && (
        <NameChips
          names={{ '{{user}}': params.personaName || ownName || '', '{{char}}': roleName }}
          onPress={insert}
        />
      )}
      <Loading visible={saving} />
      <MemoryRemainToast visible={isAsking} onStay={() => setAsking(false)} onLeave={() => run(goBack)} />
    </KeyboardAvoidingView>
  );
}

/** Above the keyboard. A chip shows the placeholder that people know from characters, and gives the name. */
function NameChips({ names, onPress }: { names: Record<string, string>; onPress: (name: string) => void }) {
  // The bottom inset added here is the room that the negative keyboard offset pushes behind the
  // keyboard, so the two must change together. The chips are mounted only while the field has
  // focus, and a tap that took the focus away would remove them; hence `KEEPS_FOCUS`.
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.chips, theme.background.background1, { paddingBottom: bottom + 10 }]}>
      {Object.entries(names).map(([shown, name]) => (
        <Pill key={shown} ground={theme.colors.brandSoft} onPress={() => onPress(name)} {...KEEPS_FOCUS}>
          <Font style={theme.font.font14}>{shown}</Font>
        </Pill>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  done: { minHeight: 32, marginHorizontal: 12, paddingHorizontal: 14 },
  form: { padding: 16 },
  field: { height: 220, borderWidth: 1, borderRadius: 16, lineHeight: 21 },
  chips: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingTop: 10 },
});
