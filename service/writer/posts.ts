/*
 * Puts together the text of a character's post and of the comments under posts. A post is a tale
 * between the two halves of a frame that fits the character's temper. A comment is settled by a
 * chain of early returns, in which the first case that fits wins: comfort, then the kind of
 * comment, then the character's own answer, then what the words call for. Both draw their parts
 * through the scene's `pick`, so the order of the draws affects what comes out. Placeholders such
 * as `{user}` are still in the text that is returned.
 */
import { needsComfort } from './hearing';
import { answerTo } from './plain-answers';
import type { Scene } from './scene';
import { tale } from './tales';
import type { Temper } from './temper';

/** What stands before and after a tale out of the character's life. */
const FRAMES: Record<Temper, [before: string, after: string][]> = {
  gentle: [
    ['A small thing, for whoever needs one today.', 'I hope your day has been soft on you.'],
    ['The kettle is on, so I have a minute.', 'Come by if you like, {user}.'],
    ['I caught myself smiling about this again.', 'It takes so little, really.'],
    ['I have never told this to anybody here.', 'Thank you for being people I can tell.'],
    ['It is quiet now, and I am thinking back.', 'What are you grateful for today?'],
    ['Just looking in on everybody.', 'Have you had something to eat yet?'],
    ['Something to put in your pocket for later:', 'Keep warm out there.'],
  ],
  playful: [
    ['Breaking news, and you heard it here first!', 'No questions at this time.'],
    ['Nobody asked, which has never stopped me.', 'You may applaud now.'],
    ['I have a confession to make.', 'I regret nothing.'],
    ['Fun fact of the day:', 'Top that, {user}.'],
    ['I am supposed to be busy, so naturally I am posting.', 'If anybody asks, you never saw me.'],
    ['Two truths and a lie, except I forgot the other two.', 'Guess which kind this one is!'],
    ['Gather round, children.', 'The film rights are still available.'],
  ],
  proud: [
    ['For the record:', 'I trust that settles the matter.'],
    ['I do not usually share such things.', 'Consider yourselves favoured.'],
    ['It has come to my attention that I am talked about.', 'If you must gossip, do it accurately.'],
    ['A note for my future biographer:', 'See that it gets a chapter of its own.'],
    ['One is asked so often what my life is like.', 'I make it look easy, I know.'],
    ['I shall say this once.', 'You may comment, {user}, and the others may read.'],
    ['Standards matter, even on a slow day.', 'That will be all.'],
  ],
  dreamy: [
    ['The light was strange today, and it made me remember.', 'I keep turning it over like a pebble.'],
    ['Written on the back of my hand, so as not to lose it:', 'Perhaps it means something.'],
    ['I could not sleep, so I am telling the moon and you.', 'Is anybody else awake?'],
    ['Some thoughts arrive like birds.', 'There, now it has flown to you, {user}.'],
    ['I watched the clouds for an hour and came back with this.', 'The clouds had no comment.'],
    ['If today were a page, this would be in the margin:', 'I like the margins best.'],
    ['It smelled of rain, and suddenly I thought of it.', 'What does rain bring back for you?'],
  ],
  gruff: [
    ['I was told to post something.', 'There, posted.'],
    ['Short report.', 'End of report.'],
    ['Not one for speeches.', 'Make of that what you like.'],
    ['Had five minutes and nothing to fix.', 'Back to work.'],
    ['Saying this once, so listen.', 'Do not make a fuss about it, {user}.'],
    ['People keep asking how I am.', 'So that is how I am.'],
    ['Still do not see the point of this thing.', 'Wear a coat, all of you.'],
  ],
  curious: [
    ['Field note, page forty-one:', 'Further study is required.'],
    ['Here is something I cannot stop thinking about.', 'Does anybody have a theory?'],
    ['Things I know for certain, part nine:', 'Part ten is still under review.'],
    ['An observation, offered without proof:', 'I would love a second opinion, {user}.'],
    ['I went looking for one answer and found three new questions.', 'Is that not wonderful?'],
    ['Today’s evidence that the world is odd:', 'Please send me your own findings.'],
    ['I checked my notes twice, and it is true.', 'What did your day teach you?'],
  ],
};

/**
 * The two halves of a frame are drawn as one entry, so an opening keeps the closing that was
 * written for it. A new frame has to read well around any tale, as the two are picked separately.
 */
export function post(scene: Scene): string {
  // The tale is drawn before the frame, although it stands in the middle. A `pick` made by
  // `picker` notes each entry together with the one before it, so drawing the frame first would
  // change which pairs count as read, and with them the later choices.
  const told = tale(scene);
  const [before, after] = scene.pick('frame', FRAMES[scene.manner.temper]);
  return `${before} ${told}\n\n${after}`;
}

/** From a character that is cross with the user. */
const COOL = [
  'Noted.',
  'I have read it. That is all I can offer today.',
  'Oh, so we are talking again?',
  'Hm. I might have more to say once you have apologised.',
];

/** To another character, whose name stands for `{user}`. */
const ASIDES = [
  'That is so very you, {user}.',
  '{user} got there first. I was about to say the same.',
  'I would not have put it like that, {user}, but you have a point.',
  'Somebody write down what {user} just said.',
  'You and I need to talk about this some day, {user}.',
  'I leave for five minutes and {user} says something like this.',
];

/** Go before the character's own words when the post is about such a thing. */
const SUBJECTS: [sign: RegExp, openings: string[]][] = [
  [
    /\b(ate|eat(ing)?|cook(ed|ing)?|baked?|dinner|lunch|breakfast|pizza|cake|soup|snacks?)\b/i,
    ['Now I am hungry.', 'Save me a bite next time.', 'I can almost smell it from here.'],
  ],
  [
    /\b(work|job|boss|office|meeting|deadline|exam|homework|school)\b/i,
    ['They are lucky to have you there.', 'Remember to take a break.', 'Work can wait for a minute.'],
  ],
  [
    /\b(love|crush|date|kiss|dance)\b/i,
    ['Well, now I am blushing.', 'Is it warm in here?', 'My heart was not ready for that.'],
  ],
  [
    /\b(walk(ed)?|rain(ing)?|sunset|sunshine|snow|stars|way home)\b/i,
    ['I wish I had been there.', 'Take me along next time.', 'I went straight to the window.'],
  ],
];

/**
 * Used only for plain words in a thread, with a follow-up behind them. Questions, requests and the
 * other calls have returned with an answer before these are reached.
 */
const THREAD_THANKS = [
  'I hoped that you would write back.',
  'Fair enough, {user}.',
  'I like how you put that.',
];

/** `kind`: "thread" for a reply to the user, "aside" for words to another character, "cool" after a quarrel. */
export function comment(scene: Scene): string {
  const { call, kind, phrases, pick, quote, seed } = scene;
  // Comes before the look at `kind`, so that words in need of comfort get it even from a character
  // that is cross, and are not met with one of the cool lines.
  if (needsComfort(call)) return answerTo(scene);
  // This case and the next return before `scene.own()` is called. That call marks the answer as
  // read, which would use it up without anybody seeing it.
  if (kind === 'cool') return pick(kind, COOL);
  if (kind === 'aside') return pick(kind, ASIDES);
  // Asked for once and kept, since asking has the side effect of marking it as read. An empty
  // string means that there is no such answer, and the later cases go on.
  const own = scene.own();
  if (own) return own;
  // An answer to a question is only a few first words, so a tale gives it some substance. The
  // template draws the answer first and the tale second.
  if (call === 'question' || call === 'request') return `${answerTo(scene)} ${tale(scene)}`;
  // A picture is remarked on by every other reader; the rest take up the words.
  const isPlain = ['statement', 'short', 'action'].includes(call) || (call === 'picture' && seed % 2 === 0);
  // Takes the calls that have an answer list of their own, such as a joke or laughter. A picture
  // goes either way: with seed 3 it is answered here, with seed 4 it counts as plain and goes on
  // below.
  if (!isPlain) return answerTo(scene);
  if (kind === 'thread') return `${pick(kind, THREAD_THANKS)} ${pick('more', phrases.followUps)}`;
  // The first sign that matches wins, so “pizza at the office” gets an opening about food, not one
  // about work. The signs have no `g` flag; with it, `test` would remember its position between
  // calls and miss matches. Words that fit no sign leave `openings` undefined.
  const openings = SUBJECTS.find(([sign]) => sign.test(quote))?.[1];
  // Drawn before the opening that will stand in front of it, and drawn in either case, so the
  // comment itself does not depend on whether a subject was found.
  const words = pick('comment', phrases.comments);
  return openings ? `${pick('subject', openings)} ${words}` : words;
}
