/*
 * Loads one saved collection in a single request and shows its messages as read-only cards.
 * `useMessages` holds the messages and supplies the audio handler that goes to the cards; fetched
 * records pass through `formChatLists` before they are set. The popups stand once beside the list,
 * not in each card.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { getCollectChatMessagesDetail } from '@/core/api/chat';
import { formChatLists } from '@/core/chat-lists';
import { useLocalize } from '@/i18n/use-localize';
import { ScrollLoading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { ReadOnlyMessageCard } from '../read-only/message-card';
import { MessagePopups } from '../read-only/message-popups';
import { useMessages } from '../read-only/use-messages';

/** The messages of one saved collection. */
export function CollectionDetailScreen({ collectId }: { collectId: string }) {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const { messages, setMessages, handleAudioLoaded } = useMessages();
  // Starts as true, so the loading sign is there on the first render, before the effect has sent
  // the request.
  const [isRefreshing, setRefreshing] = useState(true);

  useEffect(() => {
    void getCollectChatMessagesDetail({ collectId, userId: currentUserId() }).then(({ code, data }) => {
      // Any code but 0 leaves the messages as they are.
      if (code === 0) setMessages(formChatLists(data?.collect_messages) ?? []);
      // Stands outside the check, so the loading sign also goes after a refusal.
      setRefreshing(false);
    });
  }, [collectId, setMessages]);

  // `getItemType` lets a cell be reused only for a message of the same role, whose layout is
  // closer to its own.
  return (
    <>
      <Navigation title={localize('favorites.pageTitle.label')} />
      <FlashList
        data={messages}
        keyExtractor={({ msg_id }) => msg_id}
        getItemType={({ role }) => role}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 20 }}
        ListHeaderComponent={<ScrollLoading isRefreshing={isRefreshing} />}
        // A recycled bubble must not hand a clip that is being made to another message.
        renderItem={({ item }) => (
          <ReadOnlyMessageCard key={item.msg_id} item={item} handleAudioLoaded={handleAudioLoaded} />
        )}
      />
      <MessagePopups />
    </>
  );
}
