import type { TemperCall } from './hearing';
import { numberOf } from './pick';
import { curious } from './tempers/curious';
import { dreamy } from './tempers/dreamy';
import { gentle } from './tempers/gentle';
import { gruff } from './tempers/gruff';
import { playful } from './tempers/playful';
import { proud } from './tempers/proud';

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

export const PHRASES: Record<Temper, Phrases> = { gentle, playful, proud, dreamy, gruff, curious };

const SIGNS: [Temper, RegExp][] = [
  ['gruff', /grump|gruff|blunt|cold|stoic|rough|strict|tough|quiet|silent/i],
  ['proud', /proud|arrogan|noble|elegan|royal|confident|vain|boss|ceo|prince|queen|king/i],
  ['playful', /playful|teas|funny|cheek|humou?r|flirt|mischie|energetic|cheerful|silly/i],
  ['dreamy', /dream|poet|artist|myst|melanchol|roman|shy|soft.spoken/i],
  ['curious', /curious|smart|clever|scien|genius|nerd|inquisitive|detective|logical/i],
  ['gentle', /gentle|kind|caring|warm|sweet|calm|patient|loving|protective/i],
];

/** Characters made by users bring only a description of themselves. */
export function mannerOf({
  name,
  personality = '',
  manner,
}: {
  name: string;
  personality?: string;
  manner?: Manner;
}): Manner {
  if (manner) return manner;
  const temper =
    SIGNS.find(([, sign]) => sign.test(personality))?.[0] ?? TEMPERS[numberOf(name) % TEMPERS.length]!;
  return { temper, gestures: PHRASES[temper].gestures, tales: PHRASES[temper].tales };
}
