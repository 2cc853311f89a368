import { randomUUID } from 'node:crypto';

import { table, type State } from '../state';
import { write } from '../writer';
import type { Role } from './roles';

/** One way of saying a message: a reply has up to ten of them. */
export interface Variant {
  content: string;
  check_status: 'success' | 'fail';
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
  /** Oldest first. */
  messages: Message[];
}

export const conversations = table<Conversation>('conversations');

export const newMessage = (role: Message['role'], content: string, at: number): Message => ({
  msg_id: randomUUID(),
  role,
  content,
  content_id: 0,
  content_list: [{ content, check_status: 'success' }],
  type: 'text',
  at,
});

/** Starts with the character's greeting. */
export function openConversation(
  state: State,
  { role, userId, userName, now }: { role: Role; userId: string; userName: string; now: number },
): Conversation {
  const names: Record<string, string> = { '{{user}}': userName || 'you', '{{char}}': role.role_name };
  const greeting = role.first_message.replace(/\{\{(user|char)\}\}/g, (name) => names[name]!);
  const conversation: Conversation = {
    id: randomUUID(),
    userId,
    roleId: role.id,
    title: '',
    created_at: now,
    last_at: now,
    is_read: true,
    total_score: 0,
    messages: [newMessage('char', greeting, now)],
  };
  conversations(state).set(conversation.id, conversation);
  return conversation;
}

/** Lets the user say something and the character answer. */
export function talk(conversation: Conversation, role: Role, said: string, at: number) {
  const { messages } = conversation;
  const heard = { text: said };
  const speaker = { name: role.role_name, personality: role.personality, manner: role.manner };
  messages.push(newMessage('user', said, at));
  messages.push(newMessage('char', write(speaker, 'reply', heard, messages.length), at + 1));
  conversation.last_at = at + 1;
}
