import type { UserCall } from '../http/answer';
import { text } from '../http/input';
import { table } from '../state';

export const UPLOAD_FOLDERS = [
  'user_avatar',
  'role_avatar',
  'persona_avatar',
  'chat_images',
  'posts',
  'attachment',
] as const;

export type UploadFolder = (typeof UPLOAD_FOLDERS)[number];

/** Whose a kept picture is, under its stored path. */
export const uploads = table<{ userId: string }>('uploads');

/**
 * The stored path of a picture that the caller uploaded to this folder, given as path or as address; else empty.
 * The `current` picture of the edited record may stay, whoever uploaded it.
 * Store what this returns, never what was sent: other people's devices will load it.
 */
export function ownUpload(
  { state, user }: Pick<UserCall, 'state' | 'user'>,
  folder: UploadFolder,
  sent: unknown,
  current = '',
): string {
  const path = text(sent).replace(/^https?:\/\/[^/]+\/files\//, '');
  if (path === current) return path;
  return path.startsWith(`${folder}/`) && uploads(state).get(path)?.userId === user.id ? path : '';
}
