import { sentencesOf } from './hearing';
import type { Pick } from './pick';

const ABOUT_SELF = /\b(I( am|['’]m| have| like)|my \w+( \w+)? is)\b/i;

/** The sentences in which people say something about themselves; no questions. */
export const toldAboutSelf = (text: string) =>
  sentencesOf(text).filter((sentence) => ABOUT_SELF.test(sentence) && !sentence.includes('?'));

const ASKS_FOR_MEMORY = /\b(what do you (still )?remember|(remember|know)( anything)? (about|of) (me|us))\b/i;

const RECALLED = [
  'More than you think. This, for one:',
  'I keep such things safe, {user}. Listen:',
  'I could say it in my sleep:',
];

const NOTHING_YET = [
  'Not nearly enough, {user}. Tell me something that I should keep.',
  'The page with your name on it is still empty. Where shall we begin?',
  'Only that I like it when you come by. Give me more to remember.',
];

/** One memory, for somebody who asks what the character remembers; for any other words nothing. */
export function recalled(text: string, memories: readonly string[], pick: Pick): string {
  if (!ASKS_FOR_MEMORY.test(text)) return '';
  if (!memories.length) return pick('nothing', NOTHING_YET);
  // Its own marks would end the speech that it stands in.
  const memory = pick('memory', memories).replace(/["“”*{}]/g, '');
  return `${pick('recalled', RECALLED)} ${memory.replace(/\s+/g, ' ').trim()}`;
}
