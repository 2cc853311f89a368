import type { UserCall } from '../http/answer';
import type { Conversation } from '../records/conversations';
import { readBy } from '../records/reading';
import { speakerOf } from '../records/roles';
import { write } from '../writer';
import { distressIn } from '../writer/distress';
import { callOf, quotable } from '../writer/hearing';
import { personaIn, roleNamed } from './chat-history';

/**
 * A diary entry or a dream of this kind, around the longest thing `said` by the user that can be quoted and stands in
 * no text `told` before. A cry for help or bad news goes first: that is never quoted, but the character knows of it.
 */
export function lookBack(
  call: UserCall,
  conversation: Conversation,
  occasion: 'diary' | 'dream',
  { kind, said, told = '' }: { kind: string; said: string[]; told?: string },
) {
  const [longest] = said
    .filter((one) => quotable(one) && !told.includes(quotable(one)))
    .sort((a, b) => b.length - a.length);
  const text = said.find(distressIn) ?? longest ?? said.find((one) => callOf(one) === 'sad');
  const from = personaIn(call, conversation)?.persona_name ?? call.user.user_name;
  const heard = { text, from, kind, read: readBy(call) };
  return write(speakerOf(roleNamed(call, conversation.roleId)), occasion, heard, 0);
}
