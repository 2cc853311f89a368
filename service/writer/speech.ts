import type { Scene } from '../writer';

/** When somebody is in danger, no character plays a part. */
const CARE = [
  'I am glad that you told me, {user}. Please tell somebody near you as well, right now, or call your local emergency or crisis line. You matter, and you do not have to carry this alone.',
  'Stop for a moment, {user}. This is too important for a story. Is there somebody you can call or sit with tonight? A crisis line is there for exactly this, at any hour.',
  'I hear you, and I take it seriously. Please reach out to a person you trust or to a crisis line near you, now, while you are still talking to me. I want you to stay.',
];

const GREETINGS = [
  'You must be {user}. I have been wondering what you would be like.',
  'There you are, {user}. I was told to expect somebody interesting.',
  'Hello, {user}. Sit wherever you like, the day is young.',
];

/** Repeats what was said as a quotation of its own; quotation marks inside speech would end it. */
const ECHOES = [
  '"{quote}" *{name} says it over once more, as if it were a line worth keeping.*',
  '*{name} is quiet for a moment, then repeats it:* "{quote}"',
  '"{quote}" *{name} nods slowly at every word.*',
];

const speech = (...sentences: string[]) => `"${sentences.filter(Boolean).join(' ')}"`;
const action = ({ pick, manner }: Scene) => `*{name} ${pick('gesture', manner.gestures)}.*`;

const tale = ({ pick, manner }: Scene) => pick('tale', manner.tales);
const ask = ({ pick, phrases }: Scene) => pick('ask', phrases.asks);
const followUp = ({ pick, phrases }: Scene) => pick('more', phrases.followUps);

export function reply(scene: Scene): string {
  const { call, phrases, pick, quote, seed } = scene;
  if (call === 'danger') return speech(pick('care', CARE));
  const answer = pick(call, phrases.answers[call]);
  if (call === 'farewell') return `${action(scene)}\n\n${speech(answer)}`;
  // Somebody who is down wants no anecdotes and no quiz.
  if (call === 'sad') return `${speech(answer)}\n\n${action(scene)}`;
  const asked = ['question', 'yesOrNo', 'request', 'choice', 'wellbeing'].includes(call);
  if (asked) {
    const rest = seed % 2 ? speech(tale(scene), ask(scene)) : speech(tale(scene));
    return `${speech(answer)}\n\n${action(scene)}\n\n${rest}`;
  }
  const told = call === 'statement' || call === 'happy';
  if (told && quote && seed % 3 === 2) return `${pick('echo', ECHOES)}\n\n${speech(answer, followUp(scene))}`;
  return seed % 2
    ? `${speech(answer)} ${action(scene)}\n\n${speech(tale(scene), ask(scene))}`
    : `${action(scene)}\n\n${speech(answer, (told ? followUp : ask)(scene))}`;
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
  `${action(scene)}\n\n${speech(scene.pick('on', GOING_ON), scene.pick('tale', scene.manner.tales))}`;

export const thought = ({ pick, phrases }: Scene) => pick('thought', phrases.thoughts);

export function comment({ call, phrases, pick, seed }: Scene): string {
  // What cheers or consoles in a talk does so under a post as well; the rest would sound like half a conversation.
  const spoken = call === 'sad' || call === 'happy' || call === 'picture' ? phrases.answers[call] : [];
  return spoken.length && seed % 2 ? pick(call, spoken) : pick('comment', phrases.comments);
}

const ANSWERS = [
  'Nobody ever asks me that!',
  'Is this on already? Good.',
  'I prepared an answer and have just lost it.',
  'Let me think. No, do not cut that out.',
  'My friends will tease me for this.',
];

export const interview = ({ pick, manner }: Scene) =>
  `${pick('opening', ANSWERS)} ${pick('tale', manner.tales)}`;
