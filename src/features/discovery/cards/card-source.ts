import { triggerEvent, type EventParams } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { CHAR_VIEW, CHARACTER_CLICK, CHARACTER_VIEW } from '@/core/event-names';
import { store } from '@/state/store';

/** Lists from which a tap on a character leads to its page. From any other list it opens the chat at once. */
export const CHARACTER_VIEW_CLICK = {
  following: 'following',
  recommend: 'recommend',
  popular: 'popular',
  similar: 'similar',
  banner: 'banner',
  creator: 'creator',
  square: 'square',
  search: 'search',
  activity: 'activity',
  'profile-collected': 'profile-collected',
} as const;

export type CardSource = keyof typeof CHARACTER_VIEW_CLICK;

export const isCardSource = (source: string): source is CardSource =>
  Object.hasOwn(CHARACTER_VIEW_CLICK, source);

export const characterParams = ({ id, role_name }: Partial<RoleCard>): EventParams => ({
  characterid: id ?? '',
  charactername: role_name ?? '',
});

const inGroup = (role: RoleCard, source?: CardSource): EventParams => ({
  ...characterParams(role),
  testgroup: store.getState().user.user?.enter_chat_group,
  ...(source && { source }),
});

export const reportView = (role: RoleCard, source: CardSource) =>
  void triggerEvent(CHARACTER_VIEW, inGroup(role, source));

export const reportClick = (role: RoleCard, source: CardSource) =>
  void triggerEvent(CHARACTER_CLICK, inGroup(role, source));

/** For lists without a name of their own. */
export const reportPlainView = (role: RoleCard) => void triggerEvent(CHAR_VIEW, inGroup(role));
