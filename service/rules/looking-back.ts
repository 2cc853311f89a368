import type { UserCall } from '../http/answer';
import type { Conversation, Message } from '../records/conversations';
import { speakerOf } from '../records/roles';
import { write } from '../writer';
import { callOf, quotable, type Call } from '../writer/hearing';
import { personaIn, roleNamed } from './chat-history';

/**
 * A diary entry or a dream of this kind, around the longest of the user's messages that can be quoted. A cry for help
 * goes before it, and bad news takes its place: neither is quoted, but the character knows of it.
 */
export function lookBack(
  call: UserCall,
  conversation: Conversation,
  occasion: 'diary' | 'dream',
  { kind, messages, seed }: { kind: string; messages: Message[]; seed: number },
) {
  const said = messages.filter(({ role }) => role === 'user').map(({ content }) => content);
  const heardAs = (call: Call) => said.find((one) => callOf(one) === call);
  const [longest] = said.filter(quotable).sort((a, b) => b.length - a.length);
  const text = heardAs('danger') ?? longest ?? heardAs('sad');
  const from = personaIn(call, conversation)?.persona_name ?? call.user.user_name;
  return write(speakerOf(roleNamed(call, conversation.roleId)), occasion, { text, from, kind }, seed);
}
