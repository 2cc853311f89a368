/*
 * Settles how a character behaves. A manner that is handed in wins as it is; otherwise a temper is
 * found in the personality text or, failing that, from the name, and its phrases lend the gestures
 * and tales.
 */
import { numberOf } from './pick';
import { TEMPERS, type Manner, type Phrases, type Temper } from './temper';
import { curious } from './tempers/curious';
import { dreamy } from './tempers/dreamy';
import { gentle } from './tempers/gentle';
import { gruff } from './tempers/gruff';
import { playful } from './tempers/playful';
import { proud } from './tempers/proud';

export const PHRASES: Record<Temper, Phrases> = { gentle, playful, proud, dreamy, gruff, curious };

/**
 * The order decides, as the first match wins: a “warm-hearted prince” is proud, not gentle. The
 * patterns also match inside words, so “roman” catches “romantic”.
 */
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
  // An empty personality fits no sign, so the name's number picks the temper.
  const temper =
    SIGNS.find(([, sign]) => sign.test(personality))?.[0] ?? TEMPERS[numberOf(name) % TEMPERS.length]!;
  return { temper, gestures: PHRASES[temper].gestures, tales: PHRASES[temper].tales };
}
