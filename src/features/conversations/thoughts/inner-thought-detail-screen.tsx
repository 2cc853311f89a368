/*
 * Shows a message amid its neighbours and extends the run at either end on demand. One hook owns
 * the messages, what remains at each end and the direction being loaded; the screen only draws
 * them. The first request names the message itself, later ones start from the outermost message
 * held. Before earlier messages go in front, the screen takes hold of the scroll place, and a
 * layout effect lets it go once the new rows are in.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getInnerThoughtDetail } from '@/core/api/chat';
import { formChatLists } from '@/core/chat-lists';
import { sayFailed } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon37 } from '@/icons/icon-set';
import { holdPlace, KEEPS_PLACE } from '@/platform/scroll-place';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { ScrollLoading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { useBusy } from '@/ui/use-busy';

import { currentConversation } from '../current-conversation';
import { ReadOnlyMessageCard } from '../read-only/message-card';
import { MessagePopups } from '../read-only/message-popups';
import { useMessages } from '../read-only/use-messages';

/**
 * Serves as the size of a request and as the test for the end: a reply that yields fewer messages
 * takes its arrow away.
 */
const LIMIT = 10;

type Direction = 'earlier' | 'later';

/** One thought amid the messages around it; the arrows bring more of them. */
export function InnerThoughtDetailScreen({ msgId }: { msgId: string }) {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const column = useRef<ScrollView>(null);
  // Filled right before an insert at the top and emptied after one use, so a new clip or an edited
  // thought, which also changes the messages, moves nothing.
  const putBack = useRef<() => void>(undefined);
  const { messages, handleAudioLoaded, isRefreshing, remains, loading, loadMore } = useSurroundings(msgId);

  // A layout effect runs right after the commit that brings the new rows in. A plain effect could
  // run after they had been painted in the wrong place.
  useLayoutEffect(() => {
    putBack.current?.();
    putBack.current = undefined;
  }, [messages]);

  // The hold is taken in a callback and not at the tap, because the user can go on scrolling while
  // the request runs.
  const upMore = () => loadMore('earlier', () => (putBack.current = holdPlace(column.current)));
  const downMore = () => loadMore('later');

  return (
    <>
      <Navigation title={localize('innerThoughts.pageTitle.label')} />
      <ScrollView ref={column} {...KEEPS_PLACE} contentContainerStyle={{ paddingBottom: bottom + 20 }}>
        {/* Always one child before the messages: the system holds the place of the first one after it. */}
        <View collapsable={false} style={styles.top}>
          <ScrollLoading isRefreshing={isRefreshing} />
          {!isRefreshing && remains.earlier && <Arrow to="earlier" loading={loading} onPress={upMore} />}
        </View>
        {messages.map((item) => (
          <ReadOnlyMessageCard key={item.msg_id} item={item} handleAudioLoaded={handleAudioLoaded} />
        ))}
        {!isRefreshing && remains.later && <Arrow to="later" loading={loading} onPress={downMore} />}
      </ScrollView>
      <MessagePopups />
    </>
  );
}

function useSurroundings(msgId: string) {
  const { messages, setMessages, handleAudioLoaded } = useMessages();
  const [isRefreshing, setRefreshing] = useState(true);
  // Both ends count as having more until a reply to an arrow shows otherwise; the first load does
  // not touch this.
  const [remains, setRemains] = useState({ earlier: true, later: true });
  // Names one direction at a time, so the spinner turns in the arrow that was tapped and not in
  // the other.
  const [loading, setLoading] = useState<Direction>();
  const [, run] = useBusy();

  useEffect(() => {
    void getInnerThoughtDetail({ convId: currentConversation().convId, current_msg_id: msgId }).then(
      ({ data }) => {
        setMessages(formChatLists(data?.messages) ?? []);
        setRefreshing(false);
      },
    );
  }, [msgId, setMessages]);

  const load = async (to: Direction, beforeInsert?: () => void) => {
    // The list runs from earliest to latest, so index 0 is the edge for earlier messages and -1
    // the edge for later ones. An empty list has no edge to ask from, and nothing is sent.
    const edge = messages.at(to === 'earlier' ? 0 : -1)?.msg_id;
    if (!edge) return;
    setLoading(to);
    const { code, data } = await getInnerThoughtDetail({
      convId: currentConversation().convId,
      ...(to === 'earlier' ? { before_msg_id: edge } : { after_msg_id: edge }),
      limit: LIMIT,
    });
    setLoading(undefined);
    // A failure says nothing about what remains: the arrow stays.
    if (code !== 0) return sayFailed();

    const more = formChatLists(data?.messages) ?? [];
    // Ten messages keep the arrow and seven remove it. If exactly ten were left, the arrow stays
    // for one more tap, whose empty reply then removes it.
    setRemains((now) => ({ ...now, [to]: more.length >= LIMIT }));
    if (!more.length) return;
    // Has to come before setMessages, while the old rows still stand.
    beforeInsert?.();
    // Adds to the list as it is now, not as it was when the request began, so clips and edits that
    // arrived in between are kept.
    setMessages((now) => (to === 'earlier' ? [...more, ...now] : [...now, ...more]));
  };

  const loadMore = (to: Direction, beforeInsert?: () => void) => run(() => load(to, beforeInsert));
  return { messages, handleAudioLoaded, isRefreshing, remains, loading, loadMore };
}

/**
 * One icon serves both ways, turned a quarter to either side.
 */
function Arrow({ to, loading, onPress }: { to: Direction; loading?: Direction; onPress: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <IconButton
      label={localize(to === 'earlier' ? 'common.spoken.earlierMessages' : 'common.spoken.laterMessages')}
      onPress={onPress}
      style={[styles.arrow, theme.background.background6]}
    >
      {loading === to ? (
        <ActivityIndicator color={theme.colors.brand} />
      ) : (
        <View style={{ transform: [{ rotate: to === 'earlier' ? '90deg' : '-90deg' }] }}>
          <Icon37 width={9} height={15} color={theme.colors.brand} />
        </View>
      )}
    </IconButton>
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: 8 },
  arrow: { alignSelf: 'center', marginVertical: 4, borderRadius: 22 },
});
