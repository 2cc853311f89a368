/*
 * Lists the characters connected to the user, page by page, under a row that leads to inviting
 * more. A tap on a character makes it the current one and opens its page, while the button over
 * the row opens a menu for deleting the connection. The rows share one menu, and the row it was
 * opened for is held as `chosen` until the delete handler reads it. A 'connection-refresh' event,
 * which the invite screen emits after connecting, makes the list load again.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { switchCharacter } from '@/actions/open-chat';
import { currentUserId } from '@/actions/user';
import { deleteConnectionApi, getConnectedRolesApi } from '@/core/api/post';
import type { ConnectionRole } from '@/core/api/role-records';
import { appEvents } from '@/core/app-events';
import { openPage, openRole } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon313, Icon314 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { Navigation } from '@/ui/navigation-bar';
import { AnchoredMenu } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { countedPage } from '@/ui/lists/counted-page';
import { removeRow } from '@/ui/lists/remove-row';
import { ConnectionRow, ROW } from './connection-row';

const PAGE_SIZE = 10;

/**
 * The same `paging` goes to the request and to countedPage, so both reckon with one page size. A
 * code other than 0 gives undefined rather than an empty page, which keeps a failure apart from a
 * user without connections.
 */
async function load(page: number) {
  const paging = { page, pageSize: PAGE_SIZE };
  const { code, data } = await getConnectedRolesApi({ userId: currentUserId(), ...paging });
  return code === 0 ? countedPage(paging, data?.items, data?.total) : undefined;
}

/**
 * The character is switched before its page opens, so the page does not start out with the one
 * that was current before.
 */
function toRole({ id }: ConnectionRole) {
  switchCharacter({ id });
  openRole(id);
}

/** The characters that see and answer the user's posts. */
export function ConnectionsScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const list = usePagedList({ load, idOf: (row) => row.id });
  const { chosen, openMenu, menu } = useRowMenu<ConnectionRole>();

  // The effect subscribes once, on mounting, and the effect event lets that one subscription reach
  // the `list` of the latest render. What `on` returns is handed back to React as the clean-up.
  const refresh = useEffectEvent(() => void list.reload());
  useEffect(() => appEvents.on('connection-refresh', () => refresh()), []);

  // Without a chosen row nothing happens. The request goes along as a function, so that removeRow
  // decides when it is sent in relation to the change in the list.
  const handleDelete = () =>
    chosen &&
    removeRow(list, chosen, () => deleteConnectionApi({ roleId: chosen.id, userId: currentUserId() }));

  // The button is a sibling laid over ConnectionRow, not a child of it, so pressing it does not
  // also open the character.
  return (
    <>
      <Navigation title={localize('connection.pageTitle.label')} shadow bottomLine={false} />
      <PagedList
        list={list}
        header={<InviteRow />}
        empty={<View />}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom }}
        renderItem={({ item }) => (
          <View testID="connection">
            <ConnectionRow item={item} onPress={() => toRole(item)} />
            <IconButton
              label={localize('common.spoken.more')}
              onPress={(event) => openMenu(event, item)}
              style={styles.more}
            >
              <Icon314 width={18} height={18} color={theme.colors.muted} />
            </IconButton>
          </View>
        )}
      />
      <AnchoredMenu
        {...menu}
        items={[{ label: localize('chat.deleteButton.label'), danger: true, onPress: handleDelete }]}
      />
    </>
  );
}

/**
 * Borrows ROW.row from the character rows, to stand as the list's header in line with them.
 */
function InviteRow() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press onPress={() => openPage('/invite-conn')} style={ROW.row}>
      <View style={[styles.disc, theme.background.background4]}>
        <Icon313 width={28} height={28} color={theme.colors.onBrand} />
      </View>
      <Font style={[theme.font.font16, theme.fontWeight.semibold]}>
        {localize('connection.invite.label')}
      </Font>
    </Press>
  );
}

/**
 * The disc is as wide as the 50 of a face in ConnectionRow, and half of that as radius makes it
 * round. With the padding of 20 and the gap of 14, the text of both kinds of row begins at 20 + 50
 * + 14 = 84.
 */
const styles = StyleSheet.create({
  more: { position: 'absolute', top: 2, right: 8 },
  disc: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
});
