/*
 * Lists the thoughts of the open conversation page by page, and a tap opens one amid its messages.
 * The loader turns each reply into a page, and the list hook keeps the rows. An edit announced
 * through the app events is written into its row by message id, without loading the list again.
 * The heading with the character's face waits until there are rows, so it does not stand above the
 * empty state.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { getInnerThoughtList } from '@/core/api/chat';
import type { InnerThoughtItem } from '@/core/api/chat-records';
import { appEvents, type ThoughtEdit } from '@/core/app-events';
import { INNERTHOUGHT_REVISIT } from '@/core/event-names';
import { openPage, useRouteParams } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { countedPage } from '@/ui/lists/counted-page';
import { Face } from '@/ui/pictures/face';
import { currentConversation } from '../current-conversation';
import { CARD } from '../record-card';

/**
 * Goes into the request and into countedPage alike; the two must agree on the size of a page.
 */
const PAGE_SIZE = 10;

/**
 * Asks for the current conversation anew with each page. A failure gives undefined, whereas a
 * success without a list still becomes a page, so the two can be told apart.
 */
async function load(page: number) {
  const { code, data } = await getInnerThoughtList({ ...currentConversation(), page, pageSize: PAGE_SIZE });
  return code === 0
    ? countedPage({ page, pageSize: PAGE_SIZE }, data?.inner_thought_list, data?.total)
    : undefined;
}

/** All that the character kept to itself in the open conversation. */
export function InnerThoughts() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  // These ids are just handed on to the detail page; the rows themselves are loaded for
  // currentConversation().
  const { roleId, convId } = useRouteParams<'/inner-thoughts'>();
  // Rows are known by message id, the same id that an edit carries, which is how showEdit finds
  // its row.
  const list = usePagedList({ load, idOf: (row) => row.msg_id });

  // An effect event sees the values of the latest render, so a listener registered once still
  // changes the current list.
  const showEdit = useEffectEvent((edit: ThoughtEdit) =>
    list.change(edit.editMsgId, { inner_thought: edit.userInput }),
  );
  // The event can arrive without an edit, which is skipped. What appEvents.on returns becomes the
  // cleanup of the effect, so the arrow must keep returning it.
  useEffect(() => appEvents.on('inner-thoughts-refresh', (edit) => edit && showEdit(edit)), []);

  // The event is sent without waiting for it, so the page opens at once.
  const toInnerThoughtDetail = ({ msg_id }: InnerThoughtItem) => {
    void triggerEvent(INNERTHOUGHT_REVISIT, { messageid: msg_id });
    openPage('/inner-thought-detail', { id: msg_id, roleId, convId });
  };

  return (
    <>
      <Navigation title={localize('innerThoughts.pageTitle.label')} shadow />
      {list.items.length > 0 && <Thinker />}
      <PagedList
        list={list}
        contentContainerStyle={{ paddingBottom: bottom + 10 }}
        ListEmptyComponentStyle={{ marginTop: 80 }}
        empty={
          <EmptyState
            picture={<Illustration name="thoughts" size={180} />}
            text={localize('innerThoughts.empty.label')}
          />
        }
        renderItem={({ item }) => (
          <Press
            testID="thought"
            onPress={() => toInnerThoughtDetail(item)}
            style={[CARD.card, theme.background.background1, theme.borderColor.borderColor8]}
          >
            <Font numberOfLines={1} style={theme.fontColor.color6}>
              {item.time}
            </Font>
            <Font style={[theme.font.font14, CARD.text]}>{item.inner_thought}</Font>
          </Press>
        )}
      />
    </>
  );
}

/**
 * Takes the role from the store, not from the route. Without a role the name becomes an empty
 * string, and the label stands alone instead of following the word "undefined".
 */
function Thinker() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const role = useAppSelector((state) => state.role.roleInfo);
  return (
    <View style={styles.thinker}>
      <Face address={role?.role_avatar_full} />
      <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.name]}>
        {(role?.role_name ?? '') + localize('chat.innerThought.label')}
      </Font>
    </View>
  );
}

/**
 * The name takes the width left beside the face, so a long one is cut at the end of its line and
 * does not push out of the row.
 */
const styles = StyleSheet.create({
  thinker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 6,
  },
  name: { flex: 1 },
});
