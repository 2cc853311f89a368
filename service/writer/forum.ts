import { distressIn } from './distress';
import {
  ANSWERS,
  HOUSE_RULES,
  ON_OWN_POSTS,
  OPENERS,
  QUIET_OPENERS,
  REMARKS,
  RETORTS,
} from './forum/general';
import { REVIEWS, THEORIES } from './forum/opinions';
import { POLLS } from './forum/polls';
import { QUESTIONS } from './forum/questions';
import { RUMOURS } from './forum/rumours';
import type { Line } from './forum/shape';
import { STORIES } from './forum/stories';
import type { Call } from './hearing';
import { PHRASES } from './manner';
import type { Pick } from './pick';
import { PLAIN_ANSWERS } from './plain-answers';

export interface Slots {
  topic: string;
  description: string;
  hero: string;
  persona: string;
}

/** One of each kind in turn, so that neighbouring posts differ. */
const KINDS = [RUMOURS, QUESTIONS, STORIES, THEORIES, REVIEWS];
const TEXTS = RUMOURS.flatMap((_, index) => KINDS.flatMap((kind) => kind[index] ?? []));

/** In quotation marks. The posts joke about what they quote, so it must be no sorrow. */
const quoted = (text: string, other: string) => (!text || distressIn(text) ? other : `“${text}”`);

/** In one pass and through a function, since a name may hold "$&" or "{hero}". */
function fill(text: string, { topic, description, hero, persona }: Slots) {
  const values: Record<string, string> = {
    topic: quoted(topic.trim().replace(/\s+/g, ' '), 'this forum'),
    rule: quoted(description.trim().split('\n')[0]!.slice(0, 300), '“Come in.”'),
    hero,
    persona,
    user: persona,
  };
  return text.replace(/\{(topic|rule|hero|persona|user)\}/g, (_, key: string) => values[key]!);
}

/**
 * A forum's post number `place`, from 0, with the comments that belong to it. The house rules come first, and every
 * fourth is a poll. `titles` are those that the forum has already.
 */
export function writePost(pick: Pick, place: number, titles: string[], slots: Slots) {
  const isPoll = place % 4 === 3;
  const shape = place ? pick('post', isPoll ? POLLS : TEXTS) : pick('rules', HOUSE_RULES);
  const title = fill(shape.title, slots);
  const part = titles.filter((other) => other.startsWith(title)).length + 1;
  const again = part > 1 ? ` (part ${part})` : '';
  return {
    title: title + again,
    // In lists a poll shows this in place of its title.
    content: fill(shape.body, slots) + (isPoll ? again : ''),
    options: shape.options?.map((option) => fill(option, slots)),
    thread: shape.comments,
  };
}

/** What the members say to a post by the user. */
export const threadOnOwnPost = (pick: Pick) => pick('thread', ON_OWN_POSTS);

/**
 * A post's comment number `turn`, from 0: a line of its own thread, else one that fits under any post. `said` stands
 * there already.
 */
export function writeComment(pick: Pick, turn: number, said: string[], slots: Slots, own?: Line) {
  const isAnswer = turn % 3 === 2;
  const line = own ?? pick('comment', isAnswer ? RETORTS : REMARKS);
  const words = fill(typeof line === 'string' ? line : line.text, slots);
  const content = said.includes(words) ? `${pick('opener', OPENERS)} ${words}` : words;
  return { content, byHero: typeof line !== 'string', isAnswer };
}

/** Of every temper. */
const COMFORT = Object.values(PHRASES).flatMap(({ answers }) => answers.sad);

/** A comment to bad news of the user. To a cry for help the first ones all name a way to get it. */
export function writeComfort(pick: Pick, call: Call, said: string[], slots: Slots) {
  const isNew = (line: string) => !said.includes(fill(line, slots));
  const urgent = call === 'danger' ? PLAIN_ANSWERS.danger.filter(isNew) : [];
  const words = fill(pick('comfort', urgent.length ? urgent : COMFORT), slots);
  const content = said.includes(words) ? `${pick('opener', QUIET_OPENERS)} ${words}` : words;
  return { content, byHero: false, isAnswer: false };
}

/** A member's answer to the user. */
export const writeAnswer = (pick: Pick, slots: Slots) => fill(pick('answer', ANSWERS), slots);
