import { openChat } from '@/actions/open-chat';
import type { RoleCard } from '@/core/api/role-records';
import { openRole } from '@/core/navigation';

import { isCardSource, reportClick } from './card-source';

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

export function openCard(role: RoleCard, { source = '', searchType, options, onCardClick }: CardList) {
  if (!role.id) return;
  if (isCardSource(source)) reportClick(role, source);
  onCardClick?.(role);
  // The strip of similar characters lives on the page that would open.
  if (source === 'similar') return;
  if (!isCardSource(source)) return openChat({ ...role });
  const banner = options?.title && { eventName: 'banner_character_chat', bannername: options.title };
  openRole(role.id, { source: searchType, ...(banner || {}) });
}
