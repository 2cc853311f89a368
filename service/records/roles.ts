import { randomUUID } from 'node:crypto';

import type { RoleDefinition } from '../../src/core/api/role';
import type { TextKey } from '../../src/core/role-definition';
import type { UserCall } from '../http/answer';
import { sampleCreators } from '../sample/creators';
import { sampleRoles } from '../sample/roles';
import type { SampleRole } from '../sample/types';
import { table, type State } from '../state';
import type { Speaker } from '../writer/scene';
import { newUser, users } from './users';

/** What a creator decides about a character. */
export interface Written extends Pick<
  RoleDefinition,
  TextKey | 'tag' | 'status_position' | 'npc' | 'other_info'
> {
  gender: SampleRole['gender'] | '';
  role_status: SampleRole['role_status'];
  /** Stored paths, the main picture first. */
  pictures: string[];
  /** The same paths in the order of the form. */
  grid: string[];
}

/** A character; made by a user, or one of the sample ones, which bring a manner and lack the advanced fields. */
export type Role = Omit<SampleRole, 'manner'> &
  Partial<Pick<SampleRole, 'manner'> & Omit<Written, keyof SampleRole>> & {
    /** The draft that it was made of. */
    draftId?: string;
  };

export const roles = table<Role>('roles');

export const isDeleted = (state: State, roleId: string) =>
  roles(state).get(roleId)?.role_status === 'deleted';

/** The version of a recommended character that waits for its review, under the character's id. */
export const pendingEdits = table<{ userId: string; written: Written }>('pending-edits');

/** The caller's new character. */
export function addRole(
  { state, user, now }: UserCall,
  written: Written & Pick<Role, 'gender' | 'draftId'>,
): Role {
  const role: Role = {
    ...written,
    id: randomUUID(),
    creator_id: user.id,
    voice_id: '',
    chat_num: 0,
    like_num: 0,
    message_num: 0,
    show_recommend: false,
    created_at: new Date(now).toISOString(),
  };
  roles(state).set(role.id, role);
  return role;
}

/** The character as the writer wants it. */
export const speakerOf = (role: Role): Speaker => ({
  name: role.role_name,
  personality: role.personality,
  manner: role.manner,
  facts: role.public_info,
});

/** Puts in the sample characters and their creators, as far as they are missing. */
export function fillSampleRoles(state: State) {
  for (const creator of sampleCreators) {
    if (users(state).has(creator.id)) continue;
    const { picture, created_at, follow_num, rank_change, rank_change_type, ...fields } = creator;
    users(state).set(
      creator.id,
      newUser({
        ...fields,
        register_at: created_at,
        user_avatar: `sample/${picture}`,
        outside_followers: follow_num,
      }),
    );
  }
  for (const role of sampleRoles)
    if (!roles(state).has(role.id))
      roles(state).set(role.id, { ...role, pictures: role.pictures.map((name) => `sample/${name}`) });
}
