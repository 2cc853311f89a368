import type { UserCall } from '../http/answer';
import type { Conversation, Message } from '../records/conversations';
import { speakerOf } from '../records/roles';
import { write } from '../writer';
import { quotable } from '../writer/hearing';
import { personaIn, roleNamed } from './chat-history';

/** A diary entry or a dream of this kind, around the longest of the user's messages that can be quoted. */
export function lookBack(
  call: UserCall,
  conversation: Conversation,
  occasion: 'diary' | 'dream',
  { kind, messages, seed }: { kind: string; messages: Message[]; seed: number },
) {
  const [text] = messages
    .filter(({ role, content }) => role === 'user' && quotable(content))
    .map(({ content }) => content)
    .sort((a, b) => b.length - a.length);
  const from = personaIn(call, conversation)?.persona_name ?? call.user.user_name;
  return write(speakerOf(roleNamed(call, conversation.roleId)), occasion, { text, from, kind }, seed);
}
