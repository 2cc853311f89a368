import { randomUUID } from 'node:crypto';

import { table, type State } from '../state';
import type { Message } from './conversations';

/** Messages of one conversation that its user saved under a title. */
export interface Collection {
  id: string;
  userId: string;
  convId: string;
  title: string;
  show_text: string;
  at: number;
  /** Copies, so that a message stays readable here after it was deleted in the chat. */
  messages: Message[];
}

/** Oldest first. */
export const collections = table<Collection>('collections');

export function addCollection(state: State, fields: Omit<Collection, 'id'>): Collection {
  const collection = { ...structuredClone(fields), id: randomUUID() };
  collections(state).set(collection.id, collection);
  return collection;
}
