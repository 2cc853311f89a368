import type { TemperCall } from './hearing';

/** How somebody carries themselves; decides which sentences they use. */
export const TEMPERS = ['gentle', 'playful', 'proud', 'dreamy', 'gruff', 'curious'] as const;
export type Temper = (typeof TEMPERS)[number];

/** What a character brings of its own to the writer's sentences. */
export type Manner = {
  temper: Temper;
  /** Small actions in the third person, without asterisks: "pours two cups of tea". */
  gestures: string[];
  /** Whole first-person sentences out of the character's life, true at any moment. */
  tales: string[];
};

/** The sentences of one temper. `{user}` stands for the name of whoever it is said to. */
export type Phrases = Omit<Manner, 'temper'> & {
  /** First words of an answer. */
  answers: Record<TemperCall, string[]>;
  /** Begin a new subject. */
  asks: string[];
  /** Want to hear more of what was just told. */
  followUps: string[];
  /** What stays unsaid. */
  thoughts: string[];
  /** Under somebody's post or comment. */
  comments: string[];
};
