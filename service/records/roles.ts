import { sampleCreators } from '../sample/creators';
import { sampleRoles } from '../sample/roles';
import type { SampleRole } from '../sample/types';
import { table, type State } from '../state';
import type { Speaker } from '../writer/scene';
import { newUser, users } from './users';

/** A character; made by a user or one of the sample ones. `pictures` are stored paths. */
export type Role = SampleRole;

export const roles = table<Role>('roles');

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
