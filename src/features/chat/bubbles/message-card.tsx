import { memo } from 'react';

import type { ChatMessage } from '@/core/chat-lists';

import { MessageCharItem } from './message-char-item';
import { MessageCheck } from './message-check';
import { MessageLoadingItem } from './message-loading-item';
import { MessageUserItem } from './message-user-item';

/** One row of a conversation. Drawn again only for another record, so a long chat costs no more than a short one. */
export const MessageCard = memo(function MessageCard({ item }: { item: ChatMessage }) {
  if (item.role === 'user') return <MessageUserItem item={item} />;
  if (item.role === 'char')
    return item.__isLoading ? <MessageLoadingItem /> : <MessageCharItem item={item} />;
  return item.role === 'check' ? <MessageCheck /> : null;
});
