/*
 * Lets the user rewrite the active message in a dialog. The outer component takes that message
 * from the store while the edit flag is set, and mounts the editor only then. The draft stays in
 * local state until it is saved; `rewrite` then changes the stored message and tells the service.
 * Both buttons end in the same `close`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { removeHTMLTags } from '@/core/text/display-html';
import { useLocalize } from '@/i18n/use-localize';
import { focusField } from '@/platform/keyboard';
import { updateShowEditPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { Field } from '@/ui/form/field';
import { useCaret } from '@/ui/form/use-caret';
import { Dialog } from '@/ui/popups/dialog';
import { useFocusSoon } from '@/ui/use-focus-soon';

import { ActionMarker, withActionMarks } from '../action-marker';
import { shownVariant } from '../bubbles/shown-variant';
import { useChat } from '../session/use-chat';
import { rewrite } from './message-actions';

/** Changes the text of the message whose menu was open. */
export function EditPopup() {
  const message = useAppSelector(({ chat }) => (chat.showPopups.showEditPopup ? chat.activeMessage : null));
  return message && <Editor message={message} />;
}

function Editor({ message }: { message: ChatMessage }) {
  const localize = useLocalize();
  const chat = useChat();
  // Read once, on mounting: a later change to the message does not replace the draft.
  const [text, setText] = useState(shownVariant(message).content);
  const field = useFocusSoon();
  const caret = useCaret(() => focusField(field.current), text.length);

  const close = () => {
    // Focusing the field hid the footer, so every way out has to bring it back.
    chat.setPage({ footerVisible: true });
    store.dispatch(updateShowEditPopup(false));
  };
  const save = () => {
    // Text that is blank without its tags is not saved, and the dialog stays open.
    if (!removeHTMLTags(text).trim()) return;
    // Not awaited: the dialog closes at once, and `rewrite` itself puts the old text back after a
    // refusal.
    void rewrite(chat, message, text.trim());
    close();
  };

  return (
    <Dialog
      visible
      hasOwnScroll
      boxStyle={styles.box}
      buttons={[
        { title: localize('dialog.messageEdit.button1'), kind: 'quiet', onPress: close },
        { title: localize('dialog.messageEdit.button2'), onPress: save },
      ]}
    >
      <ActionMarker onPress={() => setText(withActionMarks(text, caret))} />
      <Field
        ref={field}
        {...caret.props}
        multiline
        accessibilityLabel={localize('chat.editButton.label')}
        value={text}
        onChangeText={setText}
        onFocus={() => chat.setPage({ footerVisible: false })}
        style={styles.field}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 20, borderRadius: 25 },
  // Over the keyboard of a small phone the field gives way, not the buttons.
  field: { height: 230, flexShrink: 1, borderRadius: 15, lineHeight: 22 },
});
