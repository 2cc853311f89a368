import type { Manner } from './writer/manner';

/** Who speaks. Characters made by users have no manner yet: the writer finds one in their personality. */
export type Speaker = { name: string; personality?: string; manner?: Manner };

export type Occasion = 'reply' | 'continue' | 'thought' | 'diary' | 'dream' | 'post' | 'comment' | 'title';

export type Heard = {
  /** What the character answers, comments on or looks back at. */
  text?: string;
  /** Who said it. */
  from?: string;
  picture?: boolean;
  /** A further distinction of the occasion, as the kind of dream. */
  kind?: string;
};

/**
 * The one writer of every text that a character says or writes.
 * Same arguments, same text. Count `seed` up by one from text to text: then no sentence comes twice in a row.
 */
export function write(speaker: Speaker, occasion: Occasion, heard: Heard, seed: number): string {
  return `${speaker.name} ${occasion} ${heard.text ?? ''} ${seed}`;
}
