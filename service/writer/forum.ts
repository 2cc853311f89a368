import { distressIn } from './distress';
import { ANSWERS, HOUSE_RULES, ON_OWN_POSTS, OPENERS, REMARKS, RETORTS } from './forum/general';
import { REVIEWS, THEORIES } from './forum/opinions';
import { POLLS } from './forum/polls';
import { QUESTIONS } from './forum/questions';
import { RUMOURS } from './forum/rumours';
import type { Shape } from './forum/shape';
import { STORIES } from './forum/stories';

export interface Slots {
  topic: string;
  description: string;
  hero: string;
  persona: string;
}

/** Which post of which forum. `place` counts a forum's written posts from 0; the user's own have none. */
export interface PostPlace {
  forumSeed: number;
  place?: number;
  /** Counts the user's own posts in the forum from 0. */
  ownPlace?: number;
}

/** One of each kind in turn, so that neighbouring posts differ. */
const KINDS = [RUMOURS, QUESTIONS, STORIES, THEORIES, REVIEWS];
const TEXTS = RUMOURS.flatMap((_, index) => KINDS.flatMap((kind) => kind[index] ?? []));

const at = <Item>(items: Item[], index: number) => items[index % items.length]!;

/** The house rules come first and every fourth post is a poll. `round` counts how often the shape was used before. */
function shapeAt(forumSeed: number, place: number): { shape: Shape; round: number } {
  if (place === 0) return { shape: HOUSE_RULES, round: 0 };
  const pollsBefore = Math.floor(place / 4);
  const [shapes, turn] = place % 4 === 3 ? [POLLS, pollsBefore] : [TEXTS, place - pollsBefore - 1];
  return { shape: at(shapes, forumSeed + turn), round: Math.floor(turn / shapes.length) };
}

/** In quotation marks. The posts joke about what they quote, so it must be no sorrow. */
const quoted = (text: string, other: string) => (!text || distressIn(text) ? other : `“${text}”`);

/** In one pass and through a function, since a name may hold "$&" or "{hero}". */
function fill(text: string, { topic, description, hero, persona }: Slots) {
  const values: Record<string, string> = {
    topic: quoted(topic.trim().replace(/\s+/g, ' '), 'this forum'),
    rule: quoted(description.trim().split('\n')[0]!.slice(0, 300), '“Come in.”'),
    hero,
    persona,
  };
  return text.replace(/\{(topic|rule|hero|persona)\}/g, (_, key: string) => values[key]!);
}

export function writePost(forumSeed: number, place: number, slots: Slots) {
  const { shape, round } = shapeAt(forumSeed, place);
  const again = round ? ` (part ${round + 1})` : '';
  return {
    title: fill(shape.title, slots) + again,
    content: fill(shape.body, slots) + (shape.options ? again : ''),
    options: shape.options?.map((option) => fill(option, slots)),
  };
}

/** A post's comment number `turn`, from 0: first those that fit the post, then general ones. */
export function writeComment({ forumSeed, place, ownPlace = 0 }: PostPlace, turn: number, slots: Slots) {
  const own =
    place === undefined ? at(ON_OWN_POSTS, forumSeed + ownPlace) : shapeAt(forumSeed, place).shape.comments;
  const isAnswer = turn % 3 === 2;
  const line = own[turn] ?? generalComment(turn - own.length, isAnswer, forumSeed + (place ?? ownPlace));
  const { text, byHero } = typeof line === 'string' ? { text: line, byHero: false } : line;
  return { content: fill(text, slots), byHero, isAnswer };
}

function generalComment(turn: number, isAnswer: boolean, seed: number) {
  const answersBefore = Math.floor(turn / 3);
  const [lines, count] = isAnswer ? [RETORTS, answersBefore] : [REMARKS, turn - answersBefore - 1];
  const round = Math.floor(count / lines.length);
  const line = at(lines, seed + count);
  return round ? `${at(OPENERS, round + (count % lines.length))} ${line}` : line;
}

/** A member's answer to the user; `turn` counts the answers under this post. */
export const writeAnswer = (turn: number, slots: Slots) => fill(at(ANSWERS, turn), slots);
