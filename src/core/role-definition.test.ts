import type { RoleDefinition } from './api/role';
import { EMPTY_ROLE, findProblem } from './role-definition';

const WHOLE: RoleDefinition = {
  ...EMPTY_ROLE,
  role_name: 'Wren',
  role_avatar_full: 'https://example.com/wren.jpg',
  gender: 'Female',
  tag: ['Letters'],
  introduction: 'Post',
  public_info: 'Tall',
  personality: 'Glad',
  first_message: 'Hi',
};

const problemWith = (fields: Partial<RoleDefinition>) => findProblem({ ...WHOLE, ...fields });

test.each<[Partial<RoleDefinition>, string]>([
  [EMPTY_ROLE, 'name.label'],
  [{ role_name: ' \n' }, 'name.label'],
  [{ role_avatar_full: '' }, 'avatar.label'],
  [{ gender: '' }, 'gender.label'],
  [{ tag: [] }, 'tag.label'],
  [{ introduction: '' }, 'introduction.label'],
  [{ public_info: '' }, 'public_info.label'],
  [{ personality: '' }, 'personality.label'],
  [{ first_message: '', role_name: 'x'.repeat(41) }, 'firstMessage'],
  [{ npc: [{ name: 'Bo', content: ' ' }] }, 'npc_content'],
  [{ other_info: [{ name: '', content: 'Rain' }] }, 'other_info_name'],
])('%j lacks %s', (fields, label) => {
  expect(problemWith(fields)).toEqual({ label: expect.stringContaining(label) });
});

test.each([
  ['role_name', 40],
  ['introduction', 100],
  ['creator_note', 500],
  ['public_info', 2000],
  ['personality', 5000],
  ['back_story', 1000],
  ['first_message', 2000],
  ['status_bar', 200],
  ['user_persona_content', 500],
  ['speaking_style', 800],
  ['life_experience', 1000],
])('%s takes %d code points, blanks included', (key, longest) => {
  expect(problemWith({ [key]: '😀'.repeat(longest) })).toBeUndefined();
  expect(problemWith({ [key]: `${'x'.repeat(longest)} ` })).toMatchObject({ longest });
});

test('an empty entry passes, and the two lists have limits of their own', () => {
  const long = [{ name: 'Bo', content: 'x'.repeat(201) }];
  expect(problemWith({ npc: [{ name: '', content: '' }], other_info: long })).toBeUndefined();
  expect(problemWith({ npc: long })).toMatchObject({ longest: 200 });
});
