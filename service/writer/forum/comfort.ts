import type { Call } from '../hearing';
import { PHRASES } from '../manner';
import type { Pick } from '../pick';
import { PLAIN_ANSWERS } from '../plain-answers';

/** Of every temper. */
const COMFORT = Object.values(PHRASES).flatMap(({ answers }) => answers.sad);

/** Comment number `turn` under bad news of the user. Under a cry for help the first ones all name a way to get it. */
export function writeComfort(pick: Pick, call: Call, turn: number, persona: string) {
  const isUrgent = call === 'danger' && turn < PLAIN_ANSWERS.danger.length;
  const line = pick('comfort', isUrgent ? PLAIN_ANSWERS.danger : COMFORT);
  return { content: line.replaceAll('{user}', () => persona), byHero: false, isAnswer: false };
}
