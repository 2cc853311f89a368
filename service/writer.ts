import { callOf, quotable, turnedRound } from './writer/hearing';
import { mannerOf, PHRASES, type Manner, type Phrases } from './writer/manner';
import { diary, dream, memory, post, title } from './writer/pages';
import { ownAnswer } from './writer/own-life';
import { picker, type Pick } from './writer/pick';
import { comment, continuation, greeting, interview, reply, thought } from './writer/speech';

/** Who speaks. Characters made by users have no manner yet: the writer finds one in their personality. */
export type Speaker = {
  name: string;
  personality?: string;
  manner?: Manner;
  /** Lines such as "[Occupation]: Carpenter". */
  facts?: string;
};

export type Heard = {
  /** What the character answers, comments on or looks back at. */
  text?: string;
  /** Who said it. */
  from?: string;
  picture?: boolean;
  /** A further distinction of the occasion, as the kind of dream. */
  kind?: string;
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
  /** The answer to a question about the character's own life. */
  own: string;
  kind: string;
  seed: number;
  pick: Pick;
};

const OCCASIONS = {
  greeting,
  reply,
  continue: continuation,
  thought,
  title,
  memory,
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
 * Same arguments, same text. Count `seed` up by one from text to text: then no sentence comes twice in a row.
 */
export function write(speaker: Speaker, occasion: Occasion, heard: Heard, seed: number): string {
  const manner = mannerOf(speaker);
  const text = heard.text?.trim() ?? '';
  const quote = quotable(text);
  const turned = turnedRound(quote);
  const pick = picker(speaker.name + occasion, seed);
  const written = OCCASIONS[occasion]({
    manner,
    phrases: PHRASES[manner.temper],
    call: heard.picture ? 'picture' : callOf(text),
    quote,
    turned,
    own: ownAnswer(speaker, text, pick),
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
