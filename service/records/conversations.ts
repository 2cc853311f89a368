import { randomUUID } from 'node:crypto';

import { greetingOf } from '../../src/core/role-definition';
import { table, type State } from '../state';
import { write } from '../writer';
import { speakerOf, type Role } from './roles';

/** One way of saying a message: a reply has up to ten of them. */
export interface Variant {
  content: string;
  check_status: 'success' | 'fail';
  /** Under a moderated text: what its link says and where it leads. */
  button_text?: string;
  go_to?: string;
  inner_thought?: string;
}

export interface Message {
  /** Never 13 characters long: those mark messages that only the device knows. */
  msg_id: string;
  role: 'user' | 'char' | 'check';
  content: string;
  /** The variant last shown. */
  content_id: number;
  content_list: Variant[];
  type: 'text' | 'image';
  at: number;
  /** "edited" once the user changed it. */
  status?: string;
  /** Stored path and size of a picture. */
  picture?: string;
  image_width?: number;
  image_height?: number;
  /** How the character took a message of the user, and what the reply shows of it. */
  affinity_emoji?: string;
  affinity_msg?: string;
  emoji?: string;
  voice_id?: string;
  voice_text_tran?: string;
  /** Once the clip was made. */
  voice_path?: string;
  voice_duration?: number;
}

export interface Conversation {
  id: string;
  userId: string;
  roleId: string;
  title: string;
  created_at: number;
  /** When something was last said. */
  last_at: number;
  is_read: boolean;
  total_score: number;
  /** Null until the user has chosen. */
  enable_affinity: boolean | null;
  /** Whom the user plays here; empty until the first message. */
  persona_id: string;
  /** Oldest first. */
  messages: Message[];
}

export const conversations = table<Conversation>('conversations');

/** Characters that somebody keeps on top of the chats, under "user>character", the latest pin last. */
export const pins = table<{ userId: string }>('pins');

export const conversationsWith = (state: State, userId: string, roleId: string) =>
  [...conversations(state).values()]
    .filter((row) => row.userId === userId && row.roleId === roleId)
    .sort((a, b) => b.last_at - a.last_at);

/** With one character. */
export const MOST_CONVERSATIONS = 3;

export const hasRoomForConversation = (state: State, userId: string, roleId: string) =>
  conversationsWith(state, userId, roleId).length < MOST_CONVERSATIONS;

export const newMessage = (role: Message['role'], content: string, at: number): Message => ({
  msg_id: randomUUID(),
  role,
  content,
  content_id: 0,
  content_list: [{ content, check_status: 'success' }],
  type: 'text',
  at,
});

/** What the character says before anybody has spoken. */
export function greeting(role: Role, userName: string, at: number): Message {
  const names: Record<string, string> = { '{{user}}': userName || 'you', '{{char}}': role.role_name };
  const said =
    greetingOf(role).replace(/\{\{(user|char)\}\}/g, (name) => names[name]!) ||
    write(speakerOf(role), 'greeting', { from: userName }, 0);
  return newMessage('char', said, at);
}

export function openConversation(
  state: State,
  { role, userId, userName, now }: { role: Role; userId: string; userName: string; now: number },
): Conversation {
  const conversation: Conversation = {
    id: randomUUID(),
    userId,
    roleId: role.id,
    title: '',
    created_at: now,
    last_at: now,
    is_read: true,
    total_score: 0,
    enable_affinity: null,
    persona_id: '',
    messages: [greeting(role, userName, now)],
  };
  conversations(state).set(conversation.id, conversation);
  return conversation;
}

/** The newest message that somebody said: the notice of a saved collection is none. */
export const lastSaid = ({ messages }: Conversation) => messages.findLast(({ role }) => role !== 'check');

/** The user's own words. */
export const saidIn = (messages: Message[]) =>
  messages.filter(({ role }) => role === 'user').map(({ content }) => content);

/** Counts every text that the character has written here: the writer then never says the same twice in a row. */
export const textsWritten = ({ messages }: Conversation) =>
  messages.reduce((sum, { role, content_list }) => sum + (role === 'char' ? content_list.length : 0), 0);

/** Lets the user say something and the character answer. */
export function talk(conversation: Conversation, role: Role, said: string, at: number) {
  const answer = write(speakerOf(role), 'reply', { text: said }, textsWritten(conversation));
  conversation.messages.push(newMessage('user', said, at), newMessage('char', answer, at + 1));
  conversation.title ||= write(speakerOf(role), 'title', { text: said }, 0);
  conversation.last_at = at + 1;
}
