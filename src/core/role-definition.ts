/** What a character's definition may hold. The form and the service both go by these tables. */
import type { RoleDefinition, RoleEntry } from './api/role';
import { countCodePoints } from './text/code-points';

export const MOST = { images: 9, tags: 5, entries: 3, drafts: 30 } as const;

/** The free texts, in the order in which their lengths are checked. */
export const TEXT_FIELDS = {
  role_name: { longest: 40, label: 'ugc.basicSettings.name.label' },
  introduction: { longest: 100, label: 'ugc.basicSettings.introduction.label' },
  creator_note: { longest: 500, label: 'ugc.basicSettings.creator_note.label' },
  public_info: { longest: 2000, label: 'ugc.public_info.label' },
  personality: { longest: 5000, label: 'ugc.personality.label' },
  back_story: { longest: 1000, label: 'ugc.opening_dialogue.backstory.label' },
  first_message: { longest: 2000, label: 'ugc.opening_dialogue.first_message.label' },
  status_bar: { longest: 200, label: 'ugc.opening_dialogue.status_bar.label' },
  user_persona_content: { longest: 500, label: 'ugc.advanced_settings.user_persona_label' },
  speaking_style: { longest: 800, label: 'ugc.advanced_settings.speaking_style_label' },
  life_experience: { longest: 1000, label: 'ugc.advanced_settings.life_experience_label' },
} as const;

export type TextKey = keyof typeof TEXT_FIELDS;
export const TEXT_KEYS = Object.keys(TEXT_FIELDS) as TextKey[];

export const mapTexts = (textOf: (key: TextKey) => string) =>
  Object.fromEntries(TEXT_KEYS.map((key) => [key, textOf(key)])) as Record<TextKey, string>;

/** The lists of named entries. */
export const ENTRY_FIELDS = {
  npc: {
    name: { longest: 40, label: 'ugc.advanced_settings.npc_name' },
    content: { longest: 200, label: 'ugc.advanced_settings.npc_content' },
  },
  other_info: {
    name: { longest: 40, label: 'ugc.advanced_settings.other_info_name' },
    content: { longest: 500, label: 'ugc.advanced_settings.other_info_content' },
  },
} as const;

export type EntryKey = keyof typeof ENTRY_FIELDS;

/** In the order in which they are checked. */
const REQUIRED = [
  ['role_name', TEXT_FIELDS.role_name.label],
  ['role_avatar_full', 'ugc.basicSettings.avatar.label'],
  ['gender', 'ugc.basicSettings.gender.label'],
  ['tag', 'ugc.basicSettings.tag.label'],
  ['introduction', TEXT_FIELDS.introduction.label],
  ['public_info', TEXT_FIELDS.public_info.label],
  ['personality', TEXT_FIELDS.personality.label],
  ['first_message', 'ugc.subTitle.firstMessage'],
] as const;

export const isRequired = (key: keyof RoleDefinition) => REQUIRED.some(([required]) => required === key);

export const EMPTY_ROLE: RoleDefinition = {
  ...mapTexts(() => ''),
  gender: '',
  tag: [],
  status_position: 'top',
  npc: [],
  other_info: [],
  role_avatar: '',
  role_avatar_full: '',
  role_avatar_list: [],
  role_avatar_full_list: [],
  role_status: 'public',
  edit_status: 'edit',
};

type Limited = (typeof TEXT_FIELDS)[TextKey] | (typeof ENTRY_FIELDS)[EntryKey][keyof RoleEntry];

/** A field that is longer than `longest`, or else one that is empty. */
export interface Problem {
  label: Limited['label'] | (typeof REQUIRED)[number][1];
  longest?: number;
}

const isBlank = (value: string | string[]) => !(typeof value === 'string' ? value.trim() : value).length;

const tooLong = (text: string, field: Limited) => (countCodePoints(text) > field.longest ? field : undefined);

/** An entry has both of its texts or neither. */
function entryProblem({ name, content }: RoleEntry, key: EntryKey): Problem | undefined {
  const fields = ENTRY_FIELDS[key];
  if (isBlank(name) !== isBlank(content)) return { label: fields[isBlank(name) ? 'name' : 'content'].label };
  return tooLong(name, fields.name) ?? tooLong(content, fields.content);
}

/** The first reason why a character cannot be made of this definition. */
export const findProblem = (role: RoleDefinition): Problem | undefined =>
  [
    ...REQUIRED.map(([key, label]) => (isBlank(role[key]) ? { label } : undefined)),
    ...TEXT_KEYS.map((key) => tooLong(role[key], TEXT_FIELDS[key])),
    ...role.npc.map((entry) => entryProblem(entry, 'npc')),
    ...role.other_info.map((entry) => entryProblem(entry, 'other_info')),
  ].find(Boolean);

/** The first message with the status before or behind it. */
export const greetingOf = ({
  first_message,
  status_bar = '',
  status_position,
}: Pick<RoleDefinition, 'first_message'> &
  Partial<Pick<RoleDefinition, 'status_bar' | 'status_position'>>) =>
  status_position === 'top' ? status_bar + first_message : first_message + status_bar;
