/*
 * Builds the menu of actions for one message and draws it as a column of pressable rows. A hook
 * makes the full list of entries, each with its own condition, and drops those that do not apply.
 * Entries either call a handler from the message actions or set a popup flag in the store. The
 * popup for editing then finds its message in the chat state, not through this menu.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { ChatMessage } from '@/core/chat-lists';
import { EDIT_CLICK, FEEDBACK_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconWarning } from '@/icons/chat-icons';
import { Icon109, Icon327, Icon334, Icon68, Icon69 } from '@/icons/icon-set';
import { updateShowEditPopup, updateShowFeedbackPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useCopy } from '@/ui/use-copy';

import { isApproved, shownVariant } from '../bubbles/shown-variant';
import { aboutCharacter } from '../session/after-reply';
import { useChat } from '../session/use-chat';
import { handleAddFavorite, handleDelete, handleMultiSelect } from './message-actions';

/** What can be done to a message, in the order of the menu. */
function useEntries(message: ChatMessage) {
  // Conditions are worked out on each render. A user's voice message that is neither first nor
  // failed keeps favourite, delete and multi-select, but loses edit and copy; feedback is for
  // approved messages of the character.
  const localize = useLocalize();
  const chat = useChat();
  const { toClipboard } = useCopy({});
  // Compares with the first message in the store. With an empty list the optional access gives
  // undefined, which matches no id.
  const isFirst = useAppSelector((state) => state.chat.chatLists[0]?.msg_id === message.msg_id);
  // Shared by edit and delete: the first message and one that failed can be neither changed nor
  // removed here.
  const canChange = !isFirst && !message.__error;
  return [
    {
      label: localize('chat.editButton.label'),
      Icon: Icon68,
      size: 20,
      isShown: canChange && !message.voice_id,
      // The message is not handed over: the edit popup reads `activeMessage`, so that has to be
      // the message this menu was opened for.
      act: () => {
        void triggerEvent(EDIT_CLICK, aboutCharacter());
        store.dispatch(updateShowEditPopup(true));
      },
    },
    {
      label: localize('chat.copyButton.label'),
      Icon: Icon69,
      isShown: !message.voice_id,
      // Copies the variant on show, so a reply with several variants gives the text that the user
      // is looking at.
      act: () => toClipboard(shownVariant(message).content),
    },
    {
      label: localize('chat.addFavoriteBtn.label'),
      Icon: Icon327,
      isShown: true,
      act: () => handleAddFavorite(message),
    },
    {
      label: localize('chat.deleteButton.label'),
      Icon: Icon109,
      isShown: canChange,
      act: () => handleDelete(chat, message),
    },
    {
      label: localize('chat.multiButton'),
      Icon: Icon334,
      size: 15,
      isShown: true,
      act: () => handleMultiSelect(message),
    },
    {
      label: localize('chat.feedback.entry'),
      Icon: IconWarning,
      isShown: message.role === 'char' && isApproved(message),
      act: () => {
        void triggerEvent(FEEDBACK_CLICK);
        store.dispatch(updateShowFeedbackPopup(true));
      },
    },
  ].filter(({ isShown }) => isShown);
}

interface MenuEntriesProps {
  message: ChatMessage;
  onClose: () => void;
  style: StyleProp<ViewStyle>;
}

export function MenuEntries({ message, onClose, style }: MenuEntriesProps) {
  const { theme } = useTheme();
  return (
    <View role="menu" style={[styles.menu, theme.background.background1, style]}>
      {useEntries(message).map(({ label, Icon, size = 18, act }) => (
        <Press
          key={label}
          accessibilityRole="menuitem"
          onPress={() => {
            // Closes before acting, so a popup that the action opens does not come up under the
            // menu. The result of the action is passed on to `Press`.
            onClose();
            return act();
          }}
          style={styles.entry}
        >
          <View style={styles.icon}>
            <Icon width={size} height={size} color={theme.colors.muted} />
          </View>
          <Font numberOfLines={1} style={[styles.label, theme.font.font14]}>
            {label}
          </Font>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Wider only for a language that needs it.
  menu: { minWidth: 180, paddingVertical: 2, borderRadius: 12, boxShadow: '0 8px 24px rgba(0,0,0,0.3)' },
  entry: { height: 39, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  icon: { width: 20, alignItems: 'center' },
  label: { flexShrink: 1 },
});
