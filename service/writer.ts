import { callOf, quotable } from './writer/hearing';
import { mannerOf, PHRASES, type Manner, type Phrases } from './writer/manner';
import { diary, dream, memory, post, title } from './writer/pages';
import { picker, type Pick } from './writer/pick';
import { comment, continuation, greeting, interview, reply, thought } from './writer/speech';

/** Who speaks. Characters made by users have no manner yet: the writer finds one in their personality. */
export type Speaker = { name: string; personality?: string; manner?: Manner };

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
export const callName = (name: string) =>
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
  const written = OCCASIONS[occasion]({
    manner,
    phrases: PHRASES[manner.temper],
    call: heard.picture ? 'picture' : callOf(text),
    quote,
    kind: heard.kind ?? '',
    seed,
    pick: picker(speaker.name + occasion, seed),
  });
  // Through functions, since a name may hold "$&"; in one pass, since it may also hold "{name}".
  const names: Record<string, string> = {
    user: heard.from?.trim() || 'my friend',
    name: callName(speaker.name),
    quote,
  };
  return written.replace(/\{(user|name|quote)\}/g, (_, key: string) => names[key]!);
}
