import type { RoleCard } from '../../src/core/api/role-records';
import type { UserCall } from '../http/answer';
import { table, type State } from '../state';
import type { Written } from './roles';

/** A character in the making: nothing of it is required, and a text may be too long. */
export interface Draft {
  id: string;
  userId: string;
  at: number;
  written: Written;
}

export const drafts = table<Draft>('role-drafts');

/** The one saved last comes first. */
export const draftsOf = (state: State, userId: string) =>
  [...drafts(state).values()].filter((draft) => draft.userId === userId).sort((a, b) => b.at - a.at);

/** The card that stands for all of the caller's drafts; none without a draft. */
export const draftsTile = ({ state, user, picture }: UserCall): RoleCard[] =>
  draftsOf(state, user.id)
    .slice(0, 1)
    .map(({ written }) => ({
      id: 'drafts',
      is_draft: true,
      role_name: written.role_name,
      role_avatar_full: picture(written.pictures[0]),
    }));
