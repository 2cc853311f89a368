/*
 * Turns a loosely typed character record into the strings the card prints. Each field goes through
 * `text`, so a missing or oddly typed value ends as a blank, a dash or a fallback instead of
 * breaking the card.
 */
import { fillAvatar } from '@/core/default-avatar';

/** What stands on a character's ID card. */
export interface IdCardPayload {
  name: string;
  gender: string;
  creator: string;
  date: string;
  tags: string[];
  desc: string;
  avatarUrl: string;
}

type Character = Partial<
  Record<
    | 'role_name'
    | 'gender'
    | 'creator_name'
    | 'created_time'
    | 'tag'
    | 'introduction'
    | 'role_desc'
    | 'role_avatar'
    | 'role_avatar_full',
    unknown
  >
>;

/**
 * Zero becomes '0', which is not empty, so the `||` fallbacks below keep it. Null, objects and
 * booleans become '' and give way.
 */
const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** From whatever record of the character the screen has at hand. */
export function buildIdCardPayload(role: Character | null | undefined): IdCardPayload | null {
  if (!role) return null;
  return {
    name: text(role.role_name),
    gender: text(role.gender) || '-',
    creator: text(role.creator_name),
    date: text(role.created_time) || '-',
    tags: Array.isArray(role.tag) ? role.tag.map(text) : [],
    desc: text(role.introduction) || text(role.role_desc),
    avatarUrl: fillAvatar(text(role.role_avatar_full) || text(role.role_avatar)),
  };
}
