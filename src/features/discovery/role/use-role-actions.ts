import { openChat } from '@/actions/open-chat';
import { toggleOnServer } from '@/actions/optimistic';
import { triggerEvent } from '@/core/analytics';
import { collectRoleApi } from '@/core/api/role';
import {
  BANNER_CHARACTER_CHAT,
  CHARACTER_FAVORITE,
  CHARACTERDETAIL_CHAT,
  CREATOR_FOLLOW,
} from '@/core/event-names';
import { goBack, openCreator, useRouteParams } from '@/core/navigation';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { updateFavoritesLists } from '@/state/favorites';
import { store } from '@/state/store';

import { characterParams } from '../cards/card-source';
import { FOLLOW_ACTION_MAP, followAction, setFollowing } from '../follow';
import { isCollected, withCollect, type RoleRecord } from './role-record';
import type { RolePage } from './use-role';

/** Keeps the strip of favourites on the chats tab in step: the newest stands first. */
function showFavourite(role: RoleRecord, isOn: boolean) {
  const kept = store.getState().favorites.favoritesLists;
  const others = kept.filter((entry) => entry.role_id !== role.id);
  const entry = kept.find(({ role_id }) => role_id === role.id) ?? { ...role, role_id: role.id };
  store.dispatch(updateFavoritesLists(isOn ? [entry, ...others] : others));
}

/** What the buttons of the page do, always with the character that it shows now. */
export function useRoleActions({ role, setRole, creator, setCreator }: RolePage) {
  const localize = useLocalize();
  const params = useRouteParams<'roleId' | 'delta' | 'eventName' | 'bannername'>();
  const userId = () => store.getState().user.user?.id;

  const collect = () => {
    const viewer = userId();
    if (!viewer) return;
    const isOn = !isCollected(role);
    void triggerEvent(CHARACTER_FAVORITE, {
      ...characterParams(role),
      action: isOn ? 'collect' : 'uncollect',
    });
    void toggleOnServer(`collect:${role.id}`, {
      isOn,
      show: (next) => {
        setRole((shown) => (shown.id === role.id ? withCollect(shown, next) : shown));
        showFavourite(role, next);
      },
      call: async (next) => {
        const action = next ? 'collect' : 'uncollect';
        const reply = await collectRoleApi({ roleId: role.id, userId: viewer, action });
        const text1 = localize(next ? 'role.collectSuccess' : 'role.uncollectSuccess');
        if (reply.code === 0) showToast({ type: 'success', text1 });
        return reply;
      },
    });
  };

  const follow = () => {
    const creatorId = role.creator_id;
    if (!userId() || !creatorId) return;
    const isOn = creator?.follow_status !== FOLLOW_ACTION_MAP.follow;
    const action = followAction(isOn);
    void triggerEvent(CREATOR_FOLLOW, { creatorid: creatorId, action, source: 'characterdetail' });
    void setFollowing(creatorId, isOn, (next) =>
      setCreator((shown) =>
        shown && shown.id !== creatorId
          ? shown
          : { ...shown, id: creatorId, follow_status: followAction(next) },
      ),
    );
  };

  const startChat = () => {
    // The chat that opened this page lies right below it.
    if (params.delta === '1' && params.roleId === role.id) return goBack();
    const who = characterParams(role);
    void triggerEvent(CHARACTERDETAIL_CHAT, who);
    if (params.eventName === BANNER_CHARACTER_CHAT)
      void triggerEvent(BANNER_CHARACTER_CHAT, { bannername: params.bannername, ...who });
    openChat(role);
  };

  const toCreator = () => role.creator_id && openCreator(role.creator_id, { source: 'roleDetail' });

  return { collect, follow, startChat, toCreator };
}
