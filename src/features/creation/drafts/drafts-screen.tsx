/*
 * Shows the saved role drafts in a grid, opens one on a tap and deletes one after a question. A
 * hook loads them in a single request, hides those marked as deleted and presents the result in
 * the shape the grid expects. The "refresh-drafts" event makes it load again, and a delete emits
 * that event itself when it is done. The count in the title is taken from the rows left after
 * hiding, so it always agrees with the grid.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { optimistic } from '@/actions/optimistic';
import { triggerEvent } from '@/core/analytics';
import { deleteRoleDraftApi, getRoleDraftListApi, type RoleDraft } from '@/core/api/role';
import { appEvents } from '@/core/app-events';
import { fillAvatar } from '@/core/default-avatar';
import { DRAFT_DELETE } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { MOST } from '@/core/role-definition';
import { sayRefused } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { DeleteLogo } from '@/icons/creation-icons';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedGrid } from '@/ui/lists/paged-grid';
import type { ShownRows } from '@/ui/lists/paged-list';
import { useLoad } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { Avatar } from '@/ui/pictures/avatar';
import { Illustration } from '@/ui/pictures/illustration';
import { Dialog } from '@/ui/popups/dialog';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

/**
 * A success without items gives an empty array and a failure gives undefined. useDrafts tests for
 * exactly this: an empty array is truthy and counts as loaded.
 */
async function getRoleDraftList() {
  const { code, data } = await getRoleDraftListApi({});
  if (code === 0) return data?.items ?? [];
  sayRefused();
  return undefined;
}

function useDrafts() {
  const { data, phase, reload } = useLoad({ load: getRoleDraftList });
  // Only a pull opens the list's header; after a save or a delete the rows change quietly.
  const [isPulled, run] = useBusy();
  // Kept apart from the rows, so that a reply that is older than a delete does not bring its draft back.
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  // The listener is registered once, yet calls the reload of the latest render. It does not go
  // through run, so isPulled stays out of it.
  const refresh = useEffectEvent(reload);
  useEffect(() => appEvents.on('refresh-drafts', () => void refresh()), []);

  // Without data the phase speaks of the first load, which is either failed or still to come. As
  // long as data is held, a failed reload does not turn the phase to failed, so the rows stay in
  // view.
  const withoutRows = phase === 'failed' ? 'firstFailed' : 'first';
  const withRows = isPulled ? 'refreshing' : 'idle';
  const list: ShownRows<RoleDraft> = {
    items: (data ?? []).filter(({ id }) => !deleted.includes(id)),
    phase: data ? withRows : withoutRows,
    idOf: ({ id }) => id,
    reload: async () => run(reload),
    // The items of the one request are taken as the whole list, so there is no next page; the
    // function is there because the list's type expects it.
    loadMore: async () => {},
  };
  // The undo takes one id out of the current ids and does not restore an earlier array. If a and b
  // are being deleted and a is refused, b stays hidden.
  const remove = async (draftId: string) => {
    await optimistic(
      () => setDeleted((ids) => [...ids, draftId]),
      () => deleteRoleDraftApi({ draftId }),
      () => setDeleted((ids) => ids.filter((id) => id !== draftId)),
      sayRefused,
    );
    // Waits for the attempt to end, so that the reload does not overtake the delete. The listener
    // above hears it too. After a success the id stays marked, which keeps the draft hidden from
    // late replies.
    appEvents.emit('refresh-drafts');
  };
  return { list, remove };
}

export function RoleDrafts() {
  const localize = useLocalize();
  const { list, remove } = useDrafts();
  // Holds the draft in question and also decides whether the dialog is open: undefined means
  // closed.
  const [chosen, setChosen] = useState<RoleDraft>();
  const close = () => setChosen(undefined);
  // The event is recorded when the question is asked, so it also counts deletes that are then
  // called off.
  const ask = (draft: RoleDraft) => {
    void triggerEvent(DRAFT_DELETE);
    setChosen(draft);
  };
  // Closing only schedules a new state. In this call chosen still has the value of the current
  // render, so the next line can read the draft's id.
  const confirmDelete = () => {
    close();
    if (chosen) void remove(chosen.id);
  };
  return (
    <>
      <Navigation
        title={`${localize('roleDrafts.pageTitle.label')} (${list.items.length}/${MOST.drafts})`}
        bottomLine={false}
      />
      <PagedGrid
        list={list}
        contentContainerStyle={styles.grid}
        renderItem={({ item }) => <DraftCard draft={item} onDelete={() => ask(item)} />}
        empty={
          <View style={styles.empty}>
            <EmptyState picture={<Illustration name="drafts" />} text={localize('roleDrafts.empty.label')} />
          </View>
        }
      />
      <Dialog
        visible={!!chosen}
        title={localize('roleDrafts.delete.confirm')}
        onClose={close}
        onCloseMark={close}
        buttons={[
          { title: localize('roleDrafts.delete.no'), kind: 'quiet', onPress: close },
          { title: localize('roleDrafts.delete.yes'), onPress: confirmDelete },
        ]}
      />
    </>
  );
}

/**
 * The layer over the card lets touches through everywhere but on the bin, so a tap on the rest
 * still opens the draft.
 */
function DraftCard({ draft, onDelete }: { draft: RoleDraft; onDelete: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Screen readers get a general word for a draft without a name, both on the card and on the bin.
  // The visible title uses a space instead, which keeps the height of its line.
  const name = draft.role_name || localize('creatorCenter.draft');
  return (
    <View testID="draft" style={[styles.card, theme.background.background7]}>
      <Press accessibilityLabel={name} onPress={() => openPage('/ugc', { draftId: draft.id })}>
        <Avatar
          source={{ uri: fillAvatar(draft.role_avatar_full || draft.role_avatar) }}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, styles.name]}>
            {draft.role_name || ' '}
          </Font>
          {!!draft.introduction && <Font numberOfLines={2}>{draft.introduction}</Font>}
          {!!draft.updated_at && (
            <Font style={[theme.font.font10, theme.fontColor.color6]}>{draft.time}</Font>
          )}
        </View>
      </Press>
      {/* Lies over the card, right below the square picture: a button inside a button is lost to screen readers. */}
      <View pointerEvents="box-none" style={styles.over}>
        <View pointerEvents="none" style={styles.square} />
        <IconButton
          label={localize('common.spoken.removeNamed', { name })}
          onPress={onDelete}
          style={styles.bin}
        >
          <DeleteLogo width={16} height={16} color={theme.colors.text} />
        </IconButton>
      </View>
    </View>
  );
}

/**
 * The unseen square has the width and ratio of the picture, and so pushes the bin to just below
 * it; a new ratio has to go into both styles. The name ends 10 + 26 = 36 before the card's right
 * edge, which leaves room for the bin's icon.
 */
const styles = StyleSheet.create({
  grid: { padding: 5 },
  empty: { paddingTop: 82 },
  card: { margin: 5, borderRadius: 8, boxShadow: '0 3px 10px rgba(93,93,93,0.16)' },
  picture: { width: '100%', aspectRatio: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  texts: { padding: 10, gap: 4 },
  name: { marginRight: 26 },
  over: { position: 'absolute', inset: 0 },
  square: { width: '100%', aspectRatio: 1 },
  bin: { alignSelf: 'flex-end', minWidth: 38, minHeight: 38 },
});
