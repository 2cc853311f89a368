import { needsComfort } from './hearing';
import { answerTo } from './plain-answers';
import type { Scene } from './scene';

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

const speech = (...sentences: string[]) => `"${sentences.filter(Boolean).join(' ')}"`;

/** Beside words of comfort, where a character's own ones may be too merry. */
const QUIET_GESTURES = [
  'moves a little closer',
  'puts everything else aside',
  'lays a hand on your arm',
  'sits down beside you and waits',
  'looks at you for a long moment',
];

const action = ({ call, pick, manner }: Scene) =>
  `*{name} ${pick('gesture', call === 'sad' ? QUIET_GESTURES : manner.gestures)}.*`;

const tale = ({ pick, manner }: Scene) => pick('tale', manner.tales);
const ask = ({ pick, phrases }: Scene) => pick('ask', phrases.asks);
const followUp = ({ pick, phrases }: Scene) => pick('more', phrases.followUps);

/** What follows the first words: only what belongs to the matter. */
function goingOn(scene: Scene): string {
  const { call, pick, seed } = scene;
  if (call === 'question' || call === 'request') return tale(scene);
  if (call === 'yesOrNo' || call === 'choice') return seed % 2 ? pick('back', HANDING_BACK) : '';
  if (call === 'statement' && seed % 5 === 0) return `${pick('way', BY_THE_WAY)} ${tale(scene)}`;
  if (call === 'statement' || call === 'happy' || call === 'picture') return followUp(scene);
  const hasRunDry = ['greeting', 'wellbeing', 'short', 'agreement', 'denial', 'introduction'].includes(call);
  return hasRunDry ? ask(scene) : '';
}

export function reply(scene: Scene): string {
  const { aside, call, own, pick, seed, turned } = scene;
  const answer = answerTo(scene);
  // When somebody is in danger, no character plays a part.
  if (call === 'danger') return speech(answer);
  if (call === 'sad') return `${action(scene)}\n\n${speech(answer)}`;
  if (call === 'rude') return `*{name} goes very still.*\n\n${speech(answer)}`;
  const isEchoed = call === 'statement' && turned;
  const first = own || (isEchoed ? pick('echo', ECHOES) : answer);
  // One question at a time.
  const isComplete = own || (!isEchoed && first.endsWith('?') && call !== 'question');
  const rest = aside || (isComplete ? '' : goingOn(scene));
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

export const continuation = (scene: Scene) =>
  needsComfort(scene.call)
    ? reply(scene)
    : `${action(scene)}\n\n${speech(scene.pick('on', GOING_ON), tale(scene))}`;

/** Behind words of comfort. */
const WORRIES = [
  'I hope that {user} has somebody near tonight.',
  'I never know the right words. I will stay, and perhaps that says it.',
  'If I could carry a part of it for {user}, I would not think twice.',
];

export const thought = ({ call, pick, phrases }: Scene) =>
  pick('thought', needsComfort(call) ? WORRIES : phrases.thoughts);

const ANSWERS = [
  'Nobody ever asks me that!',
  'Is this on already? Good.',
  'I prepared an answer and have just lost it.',
  'Let me think. No, do not cut that out.',
  'My friends will tease me for this.',
];

export const interview = ({ pick, manner }: Scene) =>
  `${pick('opening', ANSWERS)} ${pick('tale', manner.tales)}`;
