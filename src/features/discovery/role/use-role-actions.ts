/*
 * Supplies what the buttons of the character page do: collect, follow, chat and open the creator.
 * Collecting and following pass a callback to their toggle helpers, and that callback writes the
 * state to the page; collecting also rewrites the favourites in the store. The page's setters
 * compare ids first, so a late answer does not touch a character or creator that has since
 * replaced the one pressed. Both need a signed-in viewer and otherwise do nothing.
 */
import { openChat } from '@/actions/open-chat';
import { toggleOnServer } from '@/actions/optimistic';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { collectRoleApi } from '@/core/api/role';
import {
  BANNER_CHARACTER_CHAT,
  CHARACTER_FAVORITE,
  CHARACTERDETAIL_CHAT,
  CREATOR_FOLLOW,
} from '@/core/event-names';
import { goBack, openCreator, useRouteParams } from '@/core/navigation';
import { sayRefused, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { updateFavoritesLists } from '@/state/favorites';
import { store } from '@/state/store';

import { characterParams } from '../cards/card-source';
import { followAction, isFollowed, setFollowing } from '../follow';
import { isCollected, withCollect, type RoleRecord } from './role-record';
import type { RolePage } from './use-role';

/**
 * Read afresh at each call, because the list may change while a request is under way and an older
 * copy would undo that.
 */
const favourites = () => store.getState().favorites.favoritesLists;

/** Keeps the strip of favourites on the chats tab in step. */
function showFavourite(role: RoleRecord, isOn: boolean, place: number) {
  // Taken out in both cases, so an entry cannot stand in the list twice. With a, b, c and b
  // returning to place 1, others is a, c and the splice gives a, b, c again. The filter makes a
  // new array, so the splice does not touch the store's own.
  const others = favourites().filter(({ role_id }) => role_id !== role.id);
  // An entry still in the list is kept as it is; otherwise one is made from the role, with the
  // role_id by which the list is searched.
  const entry = favourites().find(({ role_id }) => role_id === role.id) ?? { ...role, role_id: role.id };
  if (isOn) others.splice(place, 0, entry);
  store.dispatch(updateFavoritesLists(others));
}

function setCollectRole(role: RoleRecord, userId: string, show: (role: RoleRecord) => void) {
  const isOn = !isCollected(role);
  const actionOf = (wish: boolean) => (wish ? 'collect' : 'uncollect');
  void triggerEvent(CHARACTER_FAVORITE, { ...characterParams(role), action: actionOf(isOn) });
  // A new favourite stands first; one that the service would not remove comes back to its place.
  const place = isOn ? 0 : favourites().findIndex(({ role_id }) => role_id === role.id);
  return toggleOnServer(`collect:${role.id}`, {
    isOn,
    onFailed: sayRefused,
    // Each call starts from the role as it was at the press, so counts do not add up: 5 likes
    // become 6, and a return to the old state gives 5 again. A role missing from the list has
    // place -1, which is raised to 0 because splice would count it from the end.
    show: (holds) => {
      show(withCollect(role, holds));
      showFavourite(role, holds, Math.max(0, place));
    },
    // Only code 0 brings the success toast; the reply is returned either way for toggleOnServer to
    // judge.
    call: async (wish) => {
      const reply = await collectRoleApi({ roleId: role.id, userId, action: actionOf(wish) });
      const text1 = localize(wish ? 'role.collectSuccess' : 'role.uncollectSuccess');
      if (reply.code === 0) showToast({ type: 'success', text1 });
      return reply;
    },
  });
}

/** What the buttons of the page do, always with the character that it shows now. */
export function useRoleActions({ role, setRole, creator, setCreator }: RolePage) {
  const params = useRouteParams<'/role/[roleId]'>();

  const collect = () => {
    const viewer = currentUserId();
    if (viewer)
      void setCollectRole(role, viewer, (next) => setRole((shown) => (shown.id === next.id ? next : shown)));
  };

  const follow = () => {
    const creatorId = role.creator_id;
    if (!currentUserId() || !creatorId) return;
    const isOn = !isFollowed(creator);
    const action = followAction(isOn);
    void triggerEvent(CREATOR_FOLLOW, { creatorid: creatorId, action, source: 'characterdetail' });
    // The callback below changes only a creator with this id, so a bare record is set first when
    // no profile has arrived.
    if (!creator) setCreator({ id: creatorId });
    void setFollowing(creatorId, isOn, (holds) =>
      setCreator((shown) =>
        shown?.id === creatorId ? { ...shown, follow_status: followAction(holds) } : shown,
      ),
    );
  };

  // Going back needs both tests: once the page has turned to a similar character, its id differs
  // from the route's, and the chat below would be the wrong one.
  const startChat = () => {
    // The chat that opened this page lies right below it.
    if (params.delta === '1' && params.roleId === role.id) return goBack();
    const who = characterParams(role);
    void triggerEvent(CHARACTERDETAIL_CHAT, who);
    // A visit from the banner sends this event on top of the general one, with the same character
    // parameters.
    if (params.eventName === BANNER_CHARACTER_CHAT)
      void triggerEvent(BANNER_CHARACTER_CHAT, { bannername: params.bannername, ...who });
    openChat(role);
  };

  // Until creator_id is loaded a press opens nothing.
  const toCreator = () => role.creator_id && openCreator(role.creator_id, { source: 'roleDetail' });

  return { collect, follow, startChat, toCreator };
}
