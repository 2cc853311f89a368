/*
 * Lists the saved collections of the open conversation page by page and offers to delete them. The
 * ids come from `currentConversation` at the time of each request, so none are passed through the
 * component. A press opens the messages of a collection, while a row's menu button marks it as the
 * chosen one, to which the delete entry then applies.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { deleteCollectChatMessages, getCollectChatMessagesListApi } from '@/core/api/chat';
import type { MessageCollection } from '@/core/api/chat-records';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon56 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { Font } from '@/ui/text/font';

import { removeRow } from '@/ui/lists/remove-row';
import { currentConversation } from '../current-conversation';
import { RecordCard } from '../record-card';

const PAGE_SIZE = 10;

/** The replies name no total: the first empty page is the end. */
async function load(page: number) {
  const { code, data } = await getCollectChatMessagesListApi({
    ...currentConversation(),
    page,
    pageSize: PAGE_SIZE,
  });
  // `ended` is false even for a short page: 13 collections come as 10 and then 3, and it takes a
  // third reply, with no items, to end the list. A refusal gives undefined, because an empty page
  // in its place would pass for the end.
  return code === 0 ? { items: data?.collect_messages_list ?? [], ended: false } : undefined;
}

/** The address of a collection carries its id under the name `roleId`. */
const toDetail = ({ id }: MessageCollection) =>
  openPage('/favorites-messages-detail', { roleId: id, convId: currentConversation().convId });

/** What the user saved of the open conversation. */
export function FavoriteMessagesScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // `load` stands outside the component, so the hook gets the same function on each render.
  const list = usePagedList({ load, idOf: (row) => row.id });
  // One menu serves all rows: `openMenu` takes the press event and the row, `chosen` is that row,
  // and `menu` carries the props of `AnchoredMenu`.
  const { chosen, openMenu, menu } = useRowMenu<MessageCollection>();

  // Does nothing while no row is chosen. The request is handed over as a function, so `removeRow`
  // settles when it is sent, and the user's id is read at that moment.
  const onDelete = () =>
    chosen &&
    removeRow(list, chosen, () =>
      deleteCollectChatMessages({ collectId: chosen.id, userId: currentConversation().userId }),
    );

  // The menu stands beside the list and not inside a row, so recycling the row it was opened from
  // does not take it away. `toDetail` and `openMenu` both get the whole item, since the row is
  // shown by a card that knows only its texts and handlers.
  return (
    <>
      <Navigation title={localize('favorites.pageTitle.label')} shadow />
      <PagedList
        list={list}
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponentStyle={{ marginTop: 80 }}
        empty={
          <EmptyState
            picture={<Illustration name="collection" size={180} />}
            text={localize('favorites.empty.label')}
          />
        }
        renderItem={({ item }) => (
          <RecordCard
            title={item.title}
            time={item.created_at}
            count={
              <Font
                style={theme.fontColor.color6}
              >{`${localize('favorites.dialoges.label')} : ${item.length}`}</Font>
            }
            text={item.show_text}
            onPress={() => toDetail(item)}
            onMore={(event) => openMenu(event, item)}
          />
        )}
      />
      <AnchoredMenu
        {...menu}
        items={[
          {
            label: localize('favorites.deleteBtn.label'),
            icon: <Icon56 width={20} height={20} color={theme.colors.bad} />,
            danger: true,
            onPress: onDelete,
          },
        ]}
      />
    </>
  );
}
