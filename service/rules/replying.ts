/*
 * Produces a character's reply in a chat and keeps the state around it. writeText charges for a
 * text and returns it as a variant, newReply wraps a variant into a message, and choose switches
 * between the variants of such a message. Apart from these, feel moves the conversation's
 * total_score, which also decides whether writeComment in the post rules sounds cool.
 */
import { CODES } from '../../src/core/codes';
import type { UserCall } from '../http/answer';
import { text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { chatSettings, modelOf } from '../records/chat-settings';
import {
  newMessage,
  textsWritten,
  type Conversation,
  type Message,
  type Variant,
} from '../records/conversations';
import { memoriesOf } from '../records/memories';
import { readBy } from '../records/reading';
import { speakerOf } from '../records/roles';
import { write, type Heard, type Occasion } from '../writer';
import { personaIn, roleNamed } from './chat-history';
import { charge } from './ledger';
import { moodOf, stepReached } from './mood';

/** Takes the price of one text and lets the character write it. */
export function writeText(
  call: UserCall,
  conversation: Conversation,
  occasion: Occasion,
  heard: Heard,
): Variant {
  const { state, user, now } = call;
  const role = roleNamed(call, conversation.roleId);
  // Stands before the charge, so a banned character costs nothing.
  if (role.role_status === 'banned') refuse(CODES.role_blocked, 'This character has been banned.');
  const seed = textsWritten(conversation);
  const { cost } = modelOf(state, user.id);
  const key = `chat:${conversation.id}:${seed}:${now}`;
  // Comes before any writing, so a user without enough hearts gets no text. If the writing throws,
  // the hearts return only where the call runs inside refundIfThrown.
  charge(state, user.id, { key, amount: cost, reason: `Chat with ${role.role_name}`, at: now });
  const from = personaIn(call, conversation)?.persona_name ?? user.user_name;
  const speaker = speakerOf(role);
  const memories = memoriesOf(state, conversation.id);
  const read = readBy(call);
  // The caller's own `from` in heard is overridden by the persona's name. Seeds 1, 3, 5 add an
  // inner thought, seeds 0, 2, 4 do not; the thought is written without the memories.
  return {
    content: write(speaker, occasion, { ...heard, from, memories, read }, seed),
    check_status: 'success',
    // Not everything that is said hides something.
    ...(seed % 2 === 1 && { inner_thought: write(speaker, 'thought', { ...heard, from, read }, seed) }),
  };
}

export function newReply(call: UserCall, conversation: Conversation, variant: Variant): Message {
  const { voice_id } = roleNamed(call, conversation.roleId);
  const speaks = voice_id && chatSettings(call.state, call.user.id).enable_voice;
  // Only the first quoted passage is spoken: *waves* "Hello" and leaves gives Hello. Without
  // quotes it is the whole text.
  const spoken = /["“](.+?)["”]/.exec(variant.content)?.[1] ?? variant.content;
  // One millisecond later than call.now, so the reply sorts after whatever this call stamped with
  // now.
  return {
    ...newMessage('char', variant.content, call.now + 1),
    content_list: [variant],
    ...(speaks && { voice_id, voice_text_tran: spoken }),
  };
}

/** The variant that the user saw last is the one that the conversation goes on from. */
export function choose({ messages }: Conversation, msgId: unknown, index: unknown) {
  const reply = messages.find(({ msg_id }) => msg_id === text(msgId));
  const chosen = whole(index);
  const variant = reply?.content_list[chosen];
  // Index and content change together, or the message would show one variant and name another. An
  // index out of range changes nothing, yet the reply is still returned; an unknown message gives
  // undefined.
  if (variant) Object.assign(reply, { content_id: chosen, content: variant.content });
  return reply;
}

/** Lets the character feel something about a message, where the user wants to know it. Gives a level reached. */
export function feel(conversation: Conversation, own: Message, reply: Message, roleName: string) {
  if (!conversation.enable_affinity) return undefined;
  const { emoji, face, change } = moodOf(own.content);
  const before = conversation.total_score;
  // Each call adds to the running score, so call this once for a message.
  conversation.total_score += change;
  own.affinity_emoji = emoji;
  reply.emoji = face;
  // Small changes such as +3 or +1 stay silent, while +4 and -4 are announced. A negative number
  // brings its own sign.
  if (Math.abs(change) > 3)
    reply.affinity_msg = `${change > 0 ? '💗' : '💔'} ${roleName}: Affinity ${change > 0 ? '+' : ''}${change}`;
  // Needs the score from before the change: 98 and a +6 give 104, which crosses 100 and returns
  // 'crush'.
  return stepReached(before, conversation.total_score);
}
