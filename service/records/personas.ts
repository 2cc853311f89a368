import { randomUUID } from 'node:crypto';

import { table, type State } from '../state';

/** Whom a user plays in conversations. */
export interface Persona {
  id: string;
  userId: string;
  persona_name: string;
  persona_gender: '' | 'Male' | 'Female' | 'Others';
  /** Stored path of the picture. */
  persona_avatar: string;
  persona_prompt: string;
  is_default: boolean;
  created_at: number;
}

export const personas = table<Persona>('personas');

export const personasOf = (state: State, userId: string) =>
  [...personas(state).values()].filter((persona) => persona.userId === userId);

/** At most one persona is the default: a new one takes it from the old. */
export function addPersona(state: State, fields: Omit<Persona, 'id'>): Persona {
  if (fields.is_default) for (const other of personasOf(state, fields.userId)) other.is_default = false;
  const persona = { id: randomUUID(), ...fields };
  personas(state).set(persona.id, persona);
  return persona;
}
