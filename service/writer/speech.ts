/*
 * Writes what a character says and does in a talk: first greeting, reply, continuation, private
 * thought and interview answer. Spoken words go into double quotes and gestures between asterisks,
 * and the functions differ mainly in which lists they draw from and how they join the parts.
 * `reply` does the most: it finds the first words, decides whether anything should follow, and
 * lays both out around a gesture. The parity of `seed` varies the layout, and placeholders such as
 * `{user}`, `{turned}` and `{quote}` are left standing in the result.
 */
import { needsComfort, type Call } from './hearing';
import { answerTo } from './plain-answers';
import type { Scene } from './scene';
import { tale } from './tales';

const GREETINGS = [
  'You must be {user}. I have been wondering what you would be like.',
  'There you are, {user}. I was told to expect somebody interesting.',
  'Hello, {user}. Sit wherever you like, the day is young.',
];

/** Show that the words have arrived. */
const ECHOES = ['So {turned}.', 'Wait, {turned}?', 'Well now, {turned}.', 'Oh, {turned}?'];

/** After a yes, a no or a choice the other one has the word. */
const HANDING_BACK = ['What about you?', 'And you, {user}?', 'Now I want to hear your side.'];

/** A tale needs a way in, or it seems to come from nowhere. */
const BY_THE_WAY = ['That reminds me.', 'Here is something in return.', 'Did I ever tell you this?'];

/**
 * Empty sentences are dropped before joining, so callers may pass '' for a part that is not there
 * without leaving a stray space.
 */
const speech = (...sentences: string[]) => `"${sentences.filter(Boolean).join(' ')}"`;

/** Where a character's own ones may be too merry. */
const QUIET_GESTURES: Partial<Record<Call, string[]>> = {
  sad: [
    'moves a little closer',
    'puts everything else aside',
    'lays a hand on your arm',
    'sits down beside you and waits',
    'looks at you for a long moment',
  ],
  rude: ['goes very still'],
};

/**
 * The gestures are written without a full stop, as it is added here. A call that has no quiet list
 * falls back to the gestures of the character's manner.
 */
const action = ({ call, pick, manner }: Scene) =>
  `*{name} ${pick('gesture', QUIET_GESTURES[call] ?? manner.gestures)}.*`;

const ask = ({ pick, phrases }: Scene) => pick('ask', phrases.asks);
const followUp = ({ pick, phrases }: Scene) => pick('more', phrases.followUps);

/** What follows the first words: only what belongs to the matter. */
function goingOn(scene: Scene): string {
  const { call, pick, seed } = scene;
  if (call === 'question' || call === 'request') return tale(scene);
  // An odd seed hands the word back; an even one adds nothing, and the answer stands alone.
  if (call === 'yesOrNo' || call === 'choice') return seed % 2 ? pick('back', HANDING_BACK) : '';
  // With seed 10 a statement is followed by a tale and its way in, with seed 11 by a follow-up
  // from the next line.
  if (call === 'statement' && seed % 5 === 0) return `${pick('way', BY_THE_WAY)} ${tale(scene)}`;
  if (call === 'statement' || call === 'happy' || call === 'picture') return followUp(scene);
  const hasRunDry = ['greeting', 'wellbeing', 'short', 'agreement', 'denial', 'introduction'].includes(call);
  return hasRunDry ? ask(scene) : '';
}

export function reply(scene: Scene): string {
  const { aside, call, pick, seed, turned } = scene;
  // Returns before `scene.own()`, the aside and `goingOn`, so that no memory or tale is put behind
  // words of comfort or a hurt answer.
  if (needsComfort(call) || call === 'rude') {
    const answer = speech(answerTo(scene));
    // When somebody is in danger, no character plays a part.
    return call === 'danger' ? answer : `${action(scene)}\n\n${answer}`;
  }
  // Asking marks the answer as read, so it is called once, and only where a non-empty result is
  // sure to be spoken.
  const own = scene.own();
  const isEchoed = call === 'statement' && turned;
  const first = own || (isEchoed ? pick('echo', ECHOES) : answerTo(scene));
  // One question at a time.
  const isComplete = own || (!isEchoed && first.endsWith('?') && call !== 'question');
  // An aside is spoken even if the first words are complete. `goingOn` is called only when its
  // words will be used, since each draw through `pick` may count an entry as read.
  const rest = aside || (isComplete ? '' : goingOn(scene));
  // With an odd seed the gesture parts the first words from the rest; otherwise it stands in front
  // of all that is said. Without a rest there is nothing to part, so the seed does not matter.
  return rest && seed % 2
    ? `${speech(first)} ${action(scene)}\n\n${speech(rest)}`
    : `${action(scene)}\n\n${speech(first, rest)}`;
}

export const greeting = (scene: Scene) =>
  `${action(scene)}\n\n${speech(scene.pick('greeting', GREETINGS), ask(scene))}`;

const GOING_ON = [
  'And another thing.',
  'Wait, I had not finished.',
  'Where was I? Oh yes.',
  'I just remembered something.',
  'While we are at it.',
];

/**
 * Comfort goes through `reply`, as a merry opening and a tale would be out of place there.
 */
export const continuation = (scene: Scene) =>
  needsComfort(scene.call)
    ? reply(scene)
    : `${action(scene)}\n\n${speech(scene.pick('on', GOING_ON), tale(scene))}`;

/** Behind words of comfort. */
const WORRIES = [
  'I hope that {user} has somebody near tonight.',
  'I never know the right words. I will stay, and perhaps that says it.',
  'If I could carry a part of it for {user}, I would not think twice.',
  'I keep thinking of {user}, and of little else.',
  'Nobody should have to go through that alone.',
  'Tomorrow I will ask {user} again, and listen for longer.',
];

/** About what was just said, whatever it was. */
const AFTERTHOUGHTS = [
  '“{quote}” I shall hear that all evening.',
  '“{quote}” I had three answers to that, and I gave the fourth.',
  'If anybody asks what we talked about, I will say: this and that. And I will think of this: “{quote}”',
  '“{quote}” There is more behind that. I will wait for it.',
  '“{quote}” I hope that my face said the right thing.',
  'I want to remember exactly how that sounded: “{quote}”',
];

/**
 * The afterthoughts all repeat `{quote}`, so they are offered only when there is one. As the third
 * argument of `pick`, they wait until the first list has been read.
 */
export const thought = ({ call, pick, phrases, quote }: Scene) =>
  pick('thought', needsComfort(call) ? WORRIES : phrases.thoughts, quote ? AFTERTHOUGHTS : []);

const ANSWERS = [
  'Nobody ever asks me that!',
  'Is this on already? Good.',
  'I prepared an answer and have just lost it.',
  'Let me think. No, do not cut that out.',
  'My friends will tease me for this.',
];

export const interview = (scene: Scene) => `${scene.pick('opening', ANSWERS)} ${tale(scene)}`;
