/*
 * Shows the inner thought behind a reply in a dialog and lets the user rewrite it.
 * InnerThoughtPopup picks the message from the store, and Thought switches between reading and
 * editing. Rewriting keeps the draft, saves it and then tells the rest of the app through an
 * event. Cancelling, closing and saving all end in the close function of Thought, which clears the
 * message and lowers the flag.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { updateInnerThoughtApi } from '@/core/api/chat';
import { appEvents } from '@/core/app-events';
import type { ChatMessage } from '@/core/chat-lists';
import { INNERTHOUGHT_EDIT } from '@/core/event-names';
import { removeHTMLTags, transformHtml } from '@/core/text/display-html';
import { useLocalize } from '@/i18n/use-localize';
import { Icon68 } from '@/icons/icon-set';
import { updateActiveMessage, updateShowInnerThoughtPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { FACE } from '@/ui/pictures/face';
import { Dialog } from '@/ui/popups/dialog';
import { useClosedOnLeaving } from '@/ui/popups/use-closed-on-leaving';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';
import { useFocusSoon } from '@/ui/use-focus-soon';

import { shownPage, shownVariant } from '../bubbles/shown-variant';
import { CancelConfirm } from '../cancel-confirm';
import { CharacterFace } from '../character-face';

interface InnerThoughtProps {
  /**
   * Counts as true when left out.
   */
  canEdit?: boolean;
  /** Hears "default" at every close. */
  onModeChange?: (mode: 'edit' | 'default') => void;
}

const hide = () => void store.dispatch(updateShowInnerThoughtPopup(false));

/** What the character thinks behind a reply; the user may rewrite it. Any screen with replies can hold one. */
export function InnerThoughtPopup(props: InnerThoughtProps) {
  const isFocused = useScreenFocused();
  // Needs both the flag and a message: activeMessage alone opens nothing.
  const message = useAppSelector(({ chat }) =>
    chat.showPopups.showInnerThoughtPopup ? chat.activeMessage : null,
  );
  useClosedOnLeaving(hide);
  // Thought is unmounted when the message goes or the screen loses focus, so editing mode and
  // draft start afresh the next time.
  return message && isFocused && <Thought message={message} {...props} />;
}

function Thought({ message, canEdit = true, onModeChange }: InnerThoughtProps & { message: ChatMessage }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [isEditing, setEditing] = useState(false);

  const edit = () => {
    setEditing(true);
    onModeChange?.('edit');
    void triggerEvent(INNERTHOUGHT_EDIT, { messageid: message.msg_id });
  };
  // Compares by identity with the message this dialog was opened for. If a save for reply A is
  // under way and the user has since opened reply B, the answer for A finds B in the store and
  // leaves it alone.
  const close = () => {
    // A late answer must not close what the user has opened since.
    if (store.getState().chat.activeMessage !== message) return;
    // Once this is null, a second call stops at the check above, so onModeChange does not hear the
    // same close twice.
    store.dispatch(updateActiveMessage(null));
    hide();
    onModeChange?.('default');
  };

  return (
    <Dialog
      visible
      hasOwnScroll
      onClose={close}
      onCloseMark={close}
      boxStyle={[styles.box, isEditing && styles.high]}
    >
      <Heading />
      {isEditing ? (
        <Rewriting message={message} onClose={close} />
      ) : (
        <>
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.text}
            style={[styles.sheet, theme.background.background16]}
          >
            <Html
              source={{ html: transformHtml(shownVariant(message).inner_thought ?? '') }}
              colors="theme"
            />
          </ScrollView>
          {canEdit && (
            <IconButton label={localize('common.spoken.rewrite')} onPress={edit} style={styles.pencil}>
              <Icon68 width={20} height={20} color={theme.colors.brand} />
            </IconButton>
          )}
        </>
      )}
    </Dialog>
  );
}

/**
 * The title wraps to two lines at most, and its right margin leaves space at the corner.
 */
function Heading() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const name = useAppSelector(({ role }) => role.roleInfo?.role_name ?? '');
  return (
    <View style={styles.heading}>
      <CharacterFace size={FACE} />
      <Font
        numberOfLines={2}
        style={[styles.title, theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color1]}
      >
        {`💭${name}${localize('chat.innerThought.label')}`}
      </Font>
    </View>
  );
}

/**
 * The draft is seeded once, on mount, from the variant of the reply that is shown; later changes
 * to the message do not overwrite what the user types.
 */
function Rewriting({ message, onClose }: { message: ChatMessage; onClose: () => void }) {
  const localize = useLocalize();
  const [text, setText] = useState(shownVariant(message).inner_thought ?? '');
  const field = useFocusSoon();

  const updateInnerThought = async () => {
    // One object serves the request and the event, so listeners get just what was saved, even if
    // the user types on meanwhile. editIdx names the shown page, and tags are stripped from the
    // text.
    const edit = {
      roleId: store.getState().role.roleInfo?.id ?? '',
      userId: currentUserId(),
      convId: message.conv_id ?? '',
      editMsgId: message.msg_id,
      editIdx: shownPage(message),
      userInput: removeHTMLTags(text),
    };
    const { code } = await updateInnerThoughtApi(edit);
    // A refused save leaves the field open with the draft in it, ready for another try.
    if (code !== 0) return;
    onClose();
    // Sent even when onClose has returned early because another message is open: the thought is
    // saved by then, and listeners still need to hear of it.
    appEvents.emit('inner-thoughts-refresh', edit);
  };

  return (
    <>
      <Field
        ref={field}
        multiline
        accessibilityLabel={localize('common.spoken.innerThought')}
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      <CancelConfirm onCancel={onClose} onConfirm={updateInnerThought} />
    </>
  );
}

/**
 * The reading area is between 200 and 400 high, and a longer thought scrolls inside it. The field
 * may shrink below its 230 when room is short.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 16, borderRadius: 20 },
  /** Clear of the keyboard. */
  high: { marginBottom: 'auto' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1, marginRight: 24 },
  sheet: { minHeight: 200, maxHeight: 400, borderRadius: 15 },
  text: { padding: 14 },
  pencil: { alignSelf: 'flex-end', margin: -8 },
  field: { height: 230, flexShrink: 1, borderRadius: 15, lineHeight: 21 },
});
