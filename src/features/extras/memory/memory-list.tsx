/*
 * The screen for one conversation's memories, loaded through `useMemories` under the filter from
 * the store and shown in groups by date. A single `popup` state picks the intro, buy or delete
 * dialog, so no two of them are open together. The row menu remembers the chosen memory, and the
 * delete dialog acts on it later. Adding checks the slots first and leads either to the form or to
 * the purchase, which on success goes on to the form.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import type { MemoryRecord } from '@/core/api/memory';
import { MEMORY_ADD, MEMORY_BUY, MEMORY_DELETE, MEMORY_EDIT, MEMORY_IMPORTANT } from '@/core/event-names';
import { openPage, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { DISPLAY_MEMORY_DIALOG } from '@/core/storage-keys';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon109, Icon327, Icon68, Icon87 } from '@/icons/icon-set';
import { HelpIcon } from '@/icons/ui-icons';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { LoadingOverlay } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { AnchoredMenu, type MenuItem } from '@/ui/popups/anchored';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { groupByDate } from './group-by-date';
import { MemoryGroup } from './memory-group';
import { BuyMemorySlotPopup, MemoryDeleteToast, MemoryIntroPopup } from './memory-popups';
import { SlotsBar } from './slots-bar';
import { isFull, useMemories } from './use-memories';

/** What the character remembers of one conversation. */
export function MemoryList({
  roleId = '',
  convId = '',
  roleName = '',
  personName,
}: RouteParams<'/memory-index'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  const filter = useAppSelector(({ memory }) => memory.sort);
  // Undefined while none of the three is open.
  const [popup, setPopup] = useState<'intro' | 'buy' | 'delete'>();
  // This flag drives the overlay, for tagging, buying and deleting.
  const [busy, run] = useBusy();
  // Adding has its own guard and its flag is dropped, so looking up the slots brings up no
  // overlay.
  const [, runAdd] = useBusy();
  const { chosen, openMenu, menu } = useRowMenu<MemoryRecord>();

  // The mark is stored before the dialog opens and under one key for all conversations, so the
  // intro comes up by itself once. After that it is reached through the title.
  const introduceOnce = () => {
    if (storage.get(DISPLAY_MEMORY_DIALOG)) return;
    storage.set(DISPLAY_MEMORY_DIALOG, 'Y');
    setPopup('intro');
  };
  const { list, slots, ...memories } = useMemories({ convId, roleId, filter, onLoaded: introduceOnce });

  const character = { characterId: roleId, charactername: roleName };
  const closePopup = () => setPopup(undefined);
  // Without a memory the spread adds nothing, so the form gets no `memoryId` and creates; with one
  // it edits.
  const openForm = (memory?: { memoryId: string; content: string }) =>
    leaveIfOpen(() =>
      openPage('/memory-post', { ...memory, roleId, convId, personaName: personName, roleName }),
    );

  // Three outcomes: full slots offer a purchase, free ones open the form, and unknown ones do
  // neither.
  const onCreate = async () => {
    // Not awaited, so that reporting the event does not hold up the user.
    void triggerEvent(MEMORY_ADD, character);
    const known = await memories.knownSlots();
    if (known && isFull(known)) setPopup('buy');
    else if (known) openForm();
  };

  // The dialog closes before the purchase starts, leaving the overlay to show the wait. The form
  // follows only if the purchase reports success.
  const onBuy = async () => {
    closePopup();
    void triggerEvent(MEMORY_BUY, character);
    if (await memories.purchaseSlot()) openForm();
  };

  // `closePopup` clears just the popup, so `chosen` still names the memory whose menu was opened.
  const onDelete = async () => {
    closePopup();
    if (chosen) await memories.remove(chosen.id);
  };

  const menuItems = ({ id, content, tag }: MemoryRecord): MenuItem[] => {
    // The tag that a press will set, not the present one: `important` turns into null, anything
    // else into `important`. The label below follows it and so names the coming change.
    const newTag = tag === 'important' ? null : 'important';
    // Taken by position: the localized list must keep editing first and removal second, or the
    // labels would change places while the actions stayed.
    const [edit, remove] = localize('memory.popover');
    return [
      {
        label: localize(newTag ? 'memory.addToImportant' : 'memory.removeFromImportant'),
        icon: <Icon327 width={20} height={20} color={theme.colors.text} />,
        // The promise of `setTag` is returned so that `run` stays busy until the change has ended.
        onPress: () =>
          run(() => {
            void triggerEvent(MEMORY_IMPORTANT, { tag: newTag });
            return memories.setTag(id, newTag);
          }),
      },
      {
        label: edit.label,
        icon: <Icon68 width={20} height={20} color={theme.colors.text} />,
        onPress: () => {
          void triggerEvent(MEMORY_EDIT, character);
          openForm({ memoryId: id, content });
        },
      },
      {
        label: remove.label,
        icon: <Icon109 width={20} height={20} color={theme.colors.bad} />,
        danger: true,
        // Deletes nothing yet; that waits for the dialog and `onDelete`.
        onPress: () => {
          void triggerEvent(MEMORY_DELETE);
          setPopup('delete');
        },
      },
    ];
  };

  // The slots are held back under a filter and during a first load or a refresh; loading a further
  // page does not hide them.
  const showsSlots = filter === 'all' && list.phase !== 'first' && list.phase !== 'refreshing';
  // The list gets groups in place of memories, so `idOf` is replaced as well; `groupByDate` yields
  // each date once, which makes it fit for an id. All loaded items are grouped anew, so a date
  // that runs across two pages still makes one group.
  return (
    <>
      <TopBar onHelp={() => setPopup('intro')} onAdd={() => runAdd(onCreate)} />
      <SlotsBar slots={showsSlots ? slots : undefined} filter={filter} />
      <PagedList
        list={{ ...list, items: groupByDate(list.items), idOf: ({ date }) => date }}
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponentStyle={styles.empty}
        empty={
          <EmptyState picture={<Illustration name="memories" />} text={localize('memory.empty.label')} />
        }
        renderItem={({ item }) => <MemoryGroup {...item} onMore={openMenu} />}
      />
      <AnchoredMenu {...menu} items={chosen ? menuItems(chosen) : []} />
      <MemoryIntroPopup visible={popup === 'intro'} onClose={closePopup} slots={slots} />
      <BuyMemorySlotPopup
        visible={popup === 'buy'}
        onClose={closePopup}
        onConfirm={() => run(onBuy)}
        roleName={roleName}
        memoryCost={slots?.memoryCost}
      />
      <MemoryDeleteToast
        visible={popup === 'delete'}
        onClose={closePopup}
        onConfirm={() => run(onDelete)}
        roleName={roleName}
      />
      <LoadingOverlay visible={busy} animationType="none" />
      <MsgLimitPopup />
    </>
  );
}

/**
 * The whole title is the button for help, not just the small icon, and its minimum height keeps it
 * easy to hit.
 */
function TopBar({ onHelp, onAdd }: { onHelp: () => void; onAdd: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Navigation
      shadow
      bottomLine={false}
      center={
        <Press onPress={onHelp} style={styles.title}>
          <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold]}>
            {localize('memory.pageTitle.label')}
          </Font>
          <HelpIcon width={14} height={14} color={theme.colors.muted} />
        </Press>
      }
      right={
        <IconButton label={localize('memory.createTitle')} onPress={onAdd} style={styles.add}>
          <Icon87 width={15} height={15} color={theme.colors.brand} />
        </IconButton>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  add: { minWidth: 50 },
  empty: { marginTop: 80 },
});
