/*
 * Shows the conversations with one character as cards and lets the user open, copy, rename, delete
 * or start one. useChatHistory supplies the rows and the ways into a chat, and the history actions
 * change the store, from which the rows come back. The row menu remembers its row as `chosen`, and
 * the delete and duplicate handlers read it from there. Deleting goes through a flag in the store
 * that shows DeletePopup, while renaming keeps its row in local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RoleConversation } from '@/core/api/chat-records';
import { CHAT_HISTORY_DELETE } from '@/core/event-names';
import { goBack } from '@/core/navigation';
import { HistoryLimitPopup } from '@/features/chat/sheets/history-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon2, Icon56, Icon68, Icon69, Icon87 } from '@/icons/icon-set';
import { updateShowDeletePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { Navigation } from '@/ui/navigation-bar';
import { AnchoredMenu, type Point } from '@/ui/popups/anchored';
import { Font } from '@/ui/text/font';

import { RecordCard } from '../record-card';
import { DeletePopup } from './delete-popup';
import { EditTitlePopup } from './edit-title-popup';
import { deleteConversation, tellAbout, updateConvTitle } from './history-actions';
import { useChatHistory } from './use-chat-history';

/** Lies over the chat with a character and steers it. */
export function ChatHistory({ roleId }: { roleId: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // Marks the card of the conversation that is open in the chat, by comparing ids.
  const convId = useAppSelector(({ chat }) => chat.convId);
  // `isCopying` also reaches DeletePopup, which disables its confirm button while a copy is being
  // made.
  const { list, isCopying, open, startNewChat, onDuplicate } = useChatHistory(roleId);
  const { chosen, openMenu, menu } = useRowMenu<RoleConversation>();
  // Held apart from `chosen`, so the editor stays with its row whatever the menu is opened for
  // next. Undefined means that no editor is open.
  const [edited, setEdited] = useState<RoleConversation>();

  // Deletes nothing yet. It reports the wish and raises the flag that DeletePopup watches; the
  // conversation goes when the user confirms there, through the popup's callback.
  const onDelete = () => {
    tellAbout(roleId, CHAT_HISTORY_DELETE);
    store.dispatch(updateShowDeletePopup(true));
  };

  // One element for two places: the list's `empty` slot, and its footer while a refresh runs over
  // no rows.
  const empty = (
    <EmptyState
      text={localize('roleChatHistory.empty.label')}
      button={{ title: localize('roleChatHistory.empty.btnTxt'), onPress: goBack }}
    />
  );

  // A long press opens the same menu as the card's button. EditTitlePopup is mounted just while a
  // row is being edited, so opening it anew starts from the title that row has then. Its onSave is
  // bound to the id of the edited row, not to the one chosen in the menu.
  return (
    <>
      <Navigation
        title={localize('roleChatHistory.pageTitle.label')}
        bottomLine={false}
        right={
          <IconButton label={localize('common.spoken.newChat')} onPress={startNewChat} style={styles.add}>
            <Icon87 width={15} height={15} color={theme.colors.brand} />
          </IconButton>
        }
      />
      <PagedList
        list={list}
        empty={empty}
        footer={list.phase === 'refreshing' && !list.items.length ? empty : undefined}
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => (
          <RecordCard
            title={item.title}
            time={item.time}
            count={<Messages nums={item.messages_num} />}
            text={item.last_message}
            current={item.conv_id === convId}
            onPress={() => open(item)}
            onMore={(event) => openMenu(event, item)}
            onLongPress={(event) => openMenu(event, item)}
          />
        )}
      />
      <RowMenu
        {...menu}
        onDelete={onDelete}
        onDuplicate={() => chosen && onDuplicate(chosen)}
        onEdit={() => setEdited(chosen)}
      />
      <HistoryLimitPopup />
      <DeletePopup isLoading={isCopying} callback={() => chosen && deleteConversation(roleId, chosen)} />
      {edited && (
        <EditTitlePopup
          value={edited.title ?? ''}
          onSave={(title) => updateConvTitle(roleId, edited.conv_id, title)}
          // A late answer must not close the editor of another row.
          onClose={() => setEdited((now) => (now === edited ? undefined : now))}
        />
      )}
    </>
  );
}

/**
 * The four handlers may return anything, as their results are not used. `at` has to be passed even
 * when undefined, the value for having no place to stand at.
 */
interface RowMenuProps extends Record<'onClose' | 'onDelete' | 'onDuplicate' | 'onEdit', () => unknown> {
  at: Point | undefined;
}

/**
 * The three actions are taken out to build the items; what remains, `at` and `onClose`, goes on to
 * AnchoredMenu unchanged.
 */
function RowMenu({ onDelete, onDuplicate, onEdit, ...menu }: RowMenuProps) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  // Shared by the icons. The delete icon sets its colour after spreading this, so there the
  // warning colour wins.
  const look = { width: 18, height: 18, color: colors.text };
  return (
    <AnchoredMenu
      {...menu}
      items={[
        {
          label: localize('chat.deleteButton.label'),
          icon: <Icon56 {...look} color={colors.bad} />,
          danger: true,
          onPress: onDelete,
        },
        { label: localize('chat.duplicateButton.label'), icon: <Icon69 {...look} />, onPress: onDuplicate },
        { label: localize('roleChatHistory.editTitle'), icon: <Icon68 {...look} />, onPress: onEdit },
      ]}
    />
  );
}

/**
 * Fills the `count` slot of a RecordCard: the number comes from the record, the word after it from
 * the translations.
 */
function Messages({ nums }: { nums: number }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={styles.count}>
      <Icon2 width={17} height={17} color={theme.colors.muted} />
      <Font style={theme.fontColor.color6}>{`${nums} ${localize('common.messages.label')}`}</Font>
    </View>
  );
}

const styles = StyleSheet.create({
  add: { minWidth: 50 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
