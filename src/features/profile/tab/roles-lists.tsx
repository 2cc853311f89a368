/*
 * Holds the two grids of the profile tab, both drawn by `WaterFall` from a list that
 * `useRolesList` loads and guards. The created grid adds the owner's actions, sharing and
 * deleting; the collected one can only be browsed. Deleting runs from the card to `toDelete`,
 * which opens the dialog, and from its confirmation to `remove`. Only after the service agrees
 * does the card leave the list and the user's count go down.
 */
import { useRef, useState } from 'react';

import { currentUserId, patchUser } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { deleteRoleApi, getRoleInfoApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { NO_REPLY } from '@/core/endpoint';
import { MY_IDCARD_SHARE } from '@/core/event-names';
import { openPage, useLeaveIfOpen } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { sayTryLater } from '@/core/toast';
import { characterParams } from '@/features/discovery/cards/card-source';
import { WaterFall } from '@/features/discovery/cards/water-fall';
import { useLocalize } from '@/i18n/use-localize';
import { store } from '@/state/store';
import { openIdCardModal } from '@/ui/id-card/open-id-card';
import { buildIdCardPayload } from '@/ui/id-card/payload';
import { EmptyState } from '@/ui/lists/empty-state';
import { Illustration } from '@/ui/pictures/illustration';

import { DeleteCharacterDialog } from './delete-character-dialog';
import { useRolesList, type RolesListProps } from './use-roles-list';

/** The card alone is enough for an ID card when the full record does not come. */
async function idCardOf(card: RoleCard) {
  const full = await withTimeout(getRoleInfoApi({ userId: currentUserId(), roleId: card.id }), NO_REPLY);
  // Fields of the full record replace those of the same name on the card. With a code other than 0
  // the spread gets `false`, which adds nothing, so the card's fields stand alone.
  return buildIdCardPayload({ ...card, ...(full.code === 0 && full.data) });
}

export function CreatedRolesList(props: RolesListProps) {
  const localize = useLocalize();
  const list = useRolesList('role-created', props);
  const [toDelete, setToDelete] = useState<RoleCard>();
  // Ids already taken off the list and the count. A ref fits because a change needs no redraw and
  // replies to older renders must see the same set.
  const deleted = useRef(new Set<string>());
  const ifStillOpen = useLeaveIfOpen();
  // The list is undefined until this grid is first shown. The return has to stay below all the
  // hooks, since React needs them called in the same order on every render.
  if (!list) return null;

  const share = async (card: RoleCard) => {
    void triggerEvent(MY_IDCARD_SHARE, characterParams(card));
    const data = await idCardOf(card);
    const meta = { roleId: card.id, roleName: card.role_name, source: 'my' } as const;
    // A late ID card would cover whatever was opened meanwhile, also the login screen.
    if (data) ifStillOpen(() => openIdCardModal({ data, meta }));
  };

  const remove = async ({ id: roleId }: RoleCard) => {
    // Read before the wait, so `patchUser` is told the account that asked, not one that signed in
    // meanwhile.
    const userId = currentUserId();
    // Closes the dialog at once; the card lives on in the argument, so the request does not depend
    // on this state.
    setToDelete(undefined);
    if ((await withTimeout(deleteRoleApi({ roleId }), NO_REPLY)).code !== 0) return sayTryLater();
    // A card stays until the reply comes, so it may have been deleted twice.
    if (deleted.current.has(roleId)) return;
    // No `await` stands between the check and this line, so of two successful replies for one card
    // only the first gets through.
    deleted.current.add(roleId);
    list.remove(roleId);
    // The count is read from the store now, not before the request, so changes made during the
    // wait are kept: 5 becomes 4. A missing count or 0 stays at 0.
    patchUser(userId, { characters: Math.max(0, (store.getState().user.user?.characters ?? 0) - 1) });
  };

  // `toDelete` serves as both the chosen card and the dialog's open state. Confirming with no card
  // chosen does nothing.
  return (
    <>
      <WaterFall
        list={list}
        isOwner
        source="my-create"
        searchType="role-created"
        onDelete={setToDelete}
        onShare={share}
        empty={
          <EmptyState
            picture={<Illustration name="characters" />}
            text={localize('profile.emptyCharacter.label')}
            button={{ title: localize('profile.emptyCharacter.btnTxt'), onPress: () => openPage('/ugc') }}
          />
        }
      />
      <DeleteCharacterDialog
        visible={!!toDelete}
        onClose={() => setToDelete(undefined)}
        onConfirm={() => toDelete && remove(toDelete)}
      />
    </>
  );
}

export function CollectedRolesList(props: RolesListProps) {
  const localize = useLocalize();
  const list = useRolesList('role-collected', props);
  // Nothing is drawn before the first showing, though the hook above already loads the cards.
  if (!list) return null;
  return (
    <WaterFall
      list={list}
      source="profile-collected"
      searchType="role-collected"
      empty={
        <EmptyState
          picture={<Illustration name="collection" />}
          text={localize('profile.emptyFavorite.label')}
          button={{ title: localize('profile.emptyFavorite.btnTxt'), onPress: () => openPage('/(tabs)') }}
        />
      }
    />
  );
}
