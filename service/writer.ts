import { callOf, needsComfort, quotable, turnedRound } from './writer/hearing';
import { mannerOf, PHRASES } from './writer/manner';
import { dream } from './writer/dreams';
import { diary, title } from './writer/pages';
import { recall, type Remembered } from './writer/memories';
import { ownAnswer } from './writer/own-life';
import { picker, type Read } from './writer/pick';
import { comment, post } from './writer/posts';
import type { Scene, Speaker } from './writer/scene';
import { continuation, greeting, interview, reply, thought } from './writer/speech';

export type Heard = {
  /** What the character answers, comments on or looks back at. */
  text?: string;
  /** Who said it. */
  from?: string;
  picture?: boolean;
  /** What the character remembers of the conversation. */
  memories?: readonly Remembered[];
  /** What the listener has read before; this text is added to it. */
  read?: Read;
  /** A further distinction of the occasion, as the kind of dream. */
  kind?: string;
};

const OCCASIONS = {
  greeting,
  reply,
  continue: continuation,
  thought,
  title,
  diary,
  dream,
  post,
  comment,
  interview,
} satisfies Record<string, (scene: Scene) => string>;

export type Occasion = keyof typeof OCCASIONS;

/** Titles and honours are no name to call somebody by. */
const callName = (name: string) =>
  name
    .replace(
      /^(sir|lady|lord|prince|princess|queen|king|captain|dr\.?|doctor|professor|chef|old|mr\.?|mrs\.?|ms\.?|the) /i,
      '',
    )
    .split(' ')[0]!;

/**
 * The one writer of every text that a character says or writes.
 * Same arguments, same text. Hand in what the listener has `read`, and no text comes back before the others were used.
 * Without it count `seed` up by one from text to text: then no sentence comes twice in a row.
 */
export function write(speaker: Speaker, occasion: Occasion, heard: Heard, seed: number): string {
  const manner = mannerOf(speaker);
  const text = heard.text?.trim() ?? '';
  const quote = quotable(text);
  const turned = turnedRound(quote);
  const pick = picker(speaker.name + occasion, seed, heard.read);
  const said = callOf(text);
  const call = heard.picture && !needsComfort(said) ? 'picture' : said;
  const cue = { text, call, names: `${heard.from ?? ''} ${speaker.name}`, seed, pick };
  const { answer, aside = '' } = recall(heard.memories ?? [], cue);
  const written = OCCASIONS[occasion]({
    manner,
    phrases: PHRASES[manner.temper],
    call,
    quote,
    turned,
    own: () => answer ?? ownAnswer(speaker, text, pick),
    aside,
    kind: heard.kind ?? '',
    seed,
    pick,
  });
  // Through functions, since a name may hold "$&"; in one pass, since it may also hold "{name}".
  const names: Record<string, string> = {
    user: heard.from?.trim() || 'my friend',
    name: callName(speaker.name),
    quote,
    turned,
  };
  return written.replace(/\{(user|name|quote|turned)\}/g, (_, key: string) => names[key]!);
}
