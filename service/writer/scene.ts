import type { callOf } from './hearing';
import type { Pick } from './pick';
import type { Manner, Phrases } from './temper';

/** Who speaks. Characters made by users have no manner yet: the writer finds one in their personality. */
export type Speaker = {
  name: string;
  personality?: string;
  manner?: Manner;
  /** Holds fields such as "[Occupation]: Carpenter", as the personality may. */
  facts?: string;
};

/** Everything that a text is made of. */
export type Scene = {
  manner: Manner;
  phrases: Phrases;
  /** What the words call for, and a sentence out of them that can be repeated whole. */
  call: ReturnType<typeof callOf>;
  quote: string;
  /** That sentence as the listener would say it back, if it is one about the speaker alone. */
  turned: string;
  /** The answer to a question about the character's own life, or about what it remembers. Counts as read once asked for. */
  own: () => string;
  /** A memory to bring up after the first words. */
  aside: string;
  kind: string;
  seed: number;
  pick: Pick;
};
