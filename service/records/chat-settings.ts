/*
 * Keeps the chat models on offer and one row of chat settings per user. Reading a user's settings
 * creates the row, and looking up the user's model goes through that same read, so either call can
 * write to the state.
 */
import type { ChatModel, ReplySettings } from '../../src/core/api/chat-records';
import { table, type State } from '../state';

/** The models to choose from; the first is everybody's until they choose. */
export const MODELS: (ChatModel & { id: string; cost: number })[] = [
  {
    id: '1',
    name: 'Breeze',
    icon: '🍃',
    cost: 1,
    description: 'Light and quick. Good for small talk and short visits.',
  },
  {
    id: '2',
    name: 'Ember',
    icon: '🔥',
    cost: 3,
    description: 'Warm, with a longer breath. Remembers the mood of an evening.',
  },
  {
    id: '3',
    name: 'Aurora',
    icon: '🌌',
    cost: 8,
    description: 'The storyteller: rich scenes, surprising turns, long replies.',
    show_beta: true,
  },
];

export interface ChatSettings extends Partial<ReplySettings> {
  modelId: string;
  enable_voice: boolean;
}

const settings = table<ChatSettings>('chatSettings');

/** A user's wishes for all of their chats. Changed in place. */
export function chatSettings(state: State, userId: string): ChatSettings {
  // A user without a row starts on the first model with voice off.
  const own = settings(state).get(userId) ?? { modelId: MODELS[0]!.id, enable_voice: false };
  // Stored even when just created, since callers change the returned object and those changes
  // would otherwise be lost.
  settings(state).set(userId, own);
  return own;
}

/**
 * An id that matches no model falls back to the first one.
 */
export const modelOf = (state: State, userId: string) =>
  MODELS.find(({ id }) => id === chatSettings(state, userId).modelId) ?? MODELS[0]!;
