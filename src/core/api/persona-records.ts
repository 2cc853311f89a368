/** Whom the user plays, as it is written down. */
export interface PersonaForm {
  persona_name: string;
  /** "Male", "Female" or "Others". */
  persona_gender: string;
  /** The stored path of the picture, and its address. */
  persona_avatar: string;
  persona_avatar_full?: string;
  /** What the characters are to know about the user. */
  persona_prompt: string;
  is_default: boolean;
}

export interface Persona extends PersonaForm {
  id: string;
}

export interface PersonaList {
  personas?: Persona[];
  default_persona_id?: string | null;
  /** Of the conversation that the request names. */
  selected_persona_id?: string | null;
}
