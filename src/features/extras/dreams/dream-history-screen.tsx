/*
 * Lists the dreams of one conversation as a paged grid of tiles. A tile with a type opens the
 * finished dream for reading; one without a type stands for an unfinished dream and leads to the
 * cards by way of a fresh question to the service. The screen stays mounted under the pages it
 * opens, so it watches the store's change count and reloads on return when that count has moved.
 */
import { Image } from 'expo-image';
import { useFocusEffect } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { getDreamListApi, type DreamRecord } from '@/core/api/dream';
import { openPage, useLeaveIfOpen, useRouteParams } from '@/core/navigation';
import { failureText, sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { onSystemBack } from '@/platform/system-back';
import { useAppSelector } from '@/state/hooks';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Press } from '@/ui/press';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { findUnfinished, openCards } from './catch-dream';
import { PICTURES, WHITE } from './dream-look';
import { DreamScreen } from './dream-screen';
import { useDreamKind } from './use-dream-kind';

/**
 * Serves both as the size asked for and as the measure of a short page, so the two cannot drift
 * apart.
 */
const PAGE_SIZE = 15;

export function DreamHistoryScreen() {
  const { convId = '', roleId = '' } = useRouteParams<'/dream-history'>();
  const place = { convId, roleId };
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const leaveIfOpen = useLeaveIfOpen();
  const [, run] = useBusy();
  const list = usePagedList<DreamRecord>({
    load: async (page) => {
      const reply = await getDreamListApi({ convId, page, pageSize: PAGE_SIZE });
      // The flag is true for a page that is not full: 15 items give false, while 14, or a reply
      // without a list, give true. With exactly 30 dreams both full pages give false.
      return pageOfReply(reply, (reply.data?.items?.length ?? 0) < PAGE_SIZE);
    },
    idOf: ({ id }) => id,
  });
  useReloadAfterChange(list.reload);
  useFocusEffect(() => onSystemBack(() => true));

  // Asks for the conversation's unfinished dream instead of using the tapped record. Success
  // without a dream opens nothing, because the cards need an id; a failure code is told to the
  // user. Both go through the guard, since the screen may have been left during the wait.
  const takeUpUnfinished = async () => {
    const { code, data } = await findUnfinished(convId);
    leaveIfOpen(() => (code === 0 ? openCards(data ?? {}, place) : sayError(failureText(code))));
  };
  const open = ({ id, dream_type }: DreamRecord) => {
    // The lookup goes through the busy runner because it waits for the service; opening a finished
    // dream needs no call.
    if (!dream_type) return run(takeUpUnfinished);
    void triggerEvent('dream_history_detail');
    // N, because a record with a type is only read here: the detail screen must not have it
    // written again.
    openPage('/dream-detail', { dreamType: dream_type, id, needGenerate: 'N', ...place });
  };

  return (
    <DreamScreen
      picture={list.items.length ? PICTURES.history : PICTURES.night}
      title={localize('dream.history_page_title')}
      isLoading={list.phase === 'first'}
    >
      <View style={styles.column}>
        <PagedList
          list={list}
          numColumns={3}
          renderItem={({ item }) => <DreamTile dream={item} onPress={() => open(item)} />}
          header={<View style={styles.band} />}
          footer={<View style={{ height: bottom }} />}
          waiting={<View />}
          empty={<NoDreams />}
        />
      </View>
    </DreamScreen>
  );
}

/** Reloads on return to the screen, when a dream was caught or written meanwhile. */
function useReloadAfterChange(reload: () => unknown) {
  const changes = useAppSelector(({ dream }) => dream.changes);
  const isFocused = useScreenFocused();
  // Holds the change count the list was last loaded for. It starts at the current count, so
  // mounting does not cause a second load beside the list's own first one.
  const shown = useRef(changes);
  // Lets the effect call the newest reload without depending on it; as a dependency, a new
  // function on a render would run the effect again.
  const latestReload = useEffectEvent(reload);
  useEffect(() => {
    // While another screen is in front the change is left standing. If the count goes from 3 to 5
    // meanwhile, the return triggers one reload, not two.
    if (!isFocused || shown.current === changes) return;
    // Recorded before the reload, so that losing and regaining focus with the same count does not
    // load again.
    shown.current = changes;
    latestReload();
  }, [isFocused, changes]);
}

function NoDreams() {
  const localize = useLocalize();
  return (
    <View style={styles.empty}>
      <Image source={PICTURES.feather} style={styles.feather} />
      <Font style={styles.emptyText}>{localize('dream.detail_page_empty')}</Font>
    </View>
  );
}

function DreamTile({ dream, onPress }: { dream: DreamRecord; onPress: () => void }) {
  const localize = useLocalize();
  const kind = useDreamKind(dream.dream_type);
  // Without a type the tile shows the failure title with an invitation to try again in place of
  // the time, and the picture falls back to the failed tile.
  const [title, note] = dream.dream_type
    ? [kind?.pageTitle, dream.time]
    : [localize('dream.createFaild'), localize('dream.tryAgain')];
  return (
    <Press testID="dream" onPress={onPress} style={styles.tile}>
      <Image source={kind?.tile ?? PICTURES.failedTile} contentFit="fill" style={StyleSheet.absoluteFill} />
      <Font style={styles.words}>{title}</Font>
      <Font style={[styles.words, styles.note]}>{note}</Font>
    </Press>
  );
}

/**
 * The aspect ratio fixes the height from the column's width: a tile 130 wide is 182 high.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 440, paddingHorizontal: 10 },
  // Leaves the moon of the background free.
  band: { height: 180 },
  empty: { alignItems: 'center', gap: 50, padding: 24 },
  emptyText: { ...WHITE, fontSize: 14, textAlign: 'center' },
  feather: { width: 114, height: 140 },
  tile: {
    aspectRatio: 110 / 154,
    margin: 5,
    paddingHorizontal: 8,
    paddingVertical: 11,
    justifyContent: 'space-between',
  },
  words: { color: '#FFF0F5', lineHeight: 16, textAlign: 'center' },
  note: { opacity: 0.75 },
});
