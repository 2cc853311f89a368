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
export function keepPersona(state: State, persona: Persona): Persona {
  if (persona.is_default) for (const other of personasOf(state, persona.userId)) other.is_default = false;
  personas(state).set(persona.id, persona);
  return persona;
}

export const addPersona = (state: State, fields: Omit<Persona, 'id'>) =>
  keepPersona(state, { id: randomUUID(), ...fields });
