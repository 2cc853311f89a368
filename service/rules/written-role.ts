import type { RoleDefinition } from '../../src/core/api/role';
import { EMPTY_ROLE, findProblem, mapTexts, MOST } from '../../src/core/role-definition';
import type { Call, Received, UserCall } from '../http/answer';
import { list, text, texts } from '../http/input';
import { refuse } from '../http/refusal';
import type { Role, Written } from '../records/roles';
import { ownUpload } from '../records/uploads';

const GENDERS = ['Male', 'Female', 'Others'] as const;

/** Never cut: a draft keeps every word, and a character that is too long is refused. */
const uncut = (value: unknown) => text(value, Infinity);

const entries = (value: unknown) =>
  list(value)
    .slice(0, MOST.entries)
    .map((entry) => ({ name: uncut(Object(entry).name), content: uncut(Object(entry).content) }));

/** What the form sent, and no other field. Pictures are the caller's uploads, or `known` from the edited record. */
export function readWritten(body: Received<RoleDefinition>, call: UserCall, known: string[] = []): Written {
  const main = text(body.role_avatar);
  const grid = [...new Set([...texts(body.role_avatar_list), main])]
    .filter((path) => path && (known.includes(path) || ownUpload(call, 'role_avatar', path) === path))
    .slice(0, MOST.images);
  const tags = texts(body.tag).map((tag) => tag.trim());
  return {
    ...mapTexts((key) => uncut(body[key])),
    gender: GENDERS.find((gender) => gender === body.gender) ?? '',
    tag: [...new Set(tags)].filter(Boolean).slice(0, MOST.tags),
    status_position: body.status_position === 'bottom' ? 'bottom' : 'top',
    npc: entries(body.npc),
    other_info: entries(body.other_info),
    role_status: body.role_status === 'private' || call.user.user_status === 'banned' ? 'private' : 'public',
    grid,
    pictures: [...grid.filter((path) => path === main), ...grid.filter((path) => path !== main)],
  };
}

/** As the form wants it. */
export function definitionOf(written: Written | Role, { picture }: Call): RoleDefinition {
  const { gender, tag, role_status, pictures, grid = pictures } = written;
  const { status_position = 'top', npc = [], other_info = [] } = written;
  return {
    ...EMPTY_ROLE,
    ...mapTexts((key) => written[key] ?? ''),
    ...{ gender, tag, role_status, status_position, npc, other_info },
    role_avatar: pictures[0] ?? '',
    role_avatar_full: picture(pictures[0]),
    role_avatar_list: grid,
    role_avatar_full_list: grid.map(picture),
  };
}

/** The same as `readWritten`, for a character: it has to pass the form's checks. */
export function readCharacter(...[body, call, known]: Parameters<typeof readWritten>) {
  const written = readWritten(body, call, known);
  const { gender } = written;
  const problem = findProblem(definitionOf(written, call));
  if (problem?.longest) refuse(400, `A text is longer than ${problem.longest} characters.`);
  if (problem || !gender) refuse(400, 'Please fill out all required fields.');
  return { ...written, gender };
}
