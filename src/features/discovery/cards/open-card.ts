import { openChat } from '@/actions/open-chat';
import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { BANNER_CHARACTER_CHAT, SIMILAR_CLICK } from '@/core/event-names';
import { openRole } from '@/core/navigation';

import { characterParams, isCardSource, reportClick } from './card-source';

export interface CardList {
  /** Names the list; it decides where a tap leads, see `CHARACTER_VIEW_CLICK`. */
  source?: string;
  /** The kind of list or its tab; the character's page reports it. */
  searchType?: string;
  /** `title`: the banner whose characters these are. */
  options?: { title?: string };
  /** Hears of every tap, before anything opens. */
  onCardClick?: (role: RoleCard) => void;
}

export function openCard(role: RoleCard, { source = '', searchType = '', options, onCardClick }: CardList) {
  if (!role.id) return;
  if (isCardSource(source)) reportClick(role, source);
  onCardClick?.(role);
  // The strip of similar characters stands on the page that would open, and turns that page itself.
  if (source === 'similar') return void triggerEvent(SIMILAR_CLICK, characterParams(role));
  if (!isCardSource(source)) return openChat({ ...role });
  // The page loads the character by its id. The current one stays as it is: a chat below may still need it.
  const banner = options?.title && { eventName: BANNER_CHARACTER_CHAT, bannername: options.title };
  openRole(role.id, { source: searchType, ...(banner || {}) });
}
