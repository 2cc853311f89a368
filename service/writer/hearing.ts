import { distressIn } from './distress';

/** What every temper has its own answers to. */
export type TemperCall =
  | 'greeting'
  | 'farewell'
  | 'thanks'
  | 'sorry'
  | 'praise'
  | 'sad'
  | 'happy'
  | 'wellbeing'
  | 'choice'
  | 'yesOrNo'
  | 'question'
  | 'request'
  | 'action'
  | 'short'
  | 'statement'
  | 'picture';

/** What somebody's words call for. */
export type Call =
  | TemperCall
  | 'danger'
  | 'rude'
  | 'agreement'
  | 'denial'
  | 'laughter'
  | 'introduction'
  | 'help'
  | 'joke'
  | 'why'
  | 'whereabouts'
  | 'favourite';

/** The first that fits counts. */
const SIGNS: [Call, RegExp][] = [
  ['action', /^\s*\*[^*]+\*\s*$/],
  [
    'farewell',
    /\b(good ?night|bye|see you (later|soon|tomorrow)|gotta go|have to go|talk (later|tomorrow)|off to bed)\b/i,
  ],
  [
    'wellbeing',
    /\b(how are you|how('s| is| was) (it going|your|life)|how do you feel|what are you (doing|up to)|what's up)\b/i,
  ],
  [
    'rude',
    /\b(i hate you|shut up|go away|leave me alone|you('re| are) (so |an? )?(stupid|boring|ugly|annoying|idiot))\b/i,
  ],
  [
    'help',
    /\b((can|could|will|would) you help|help me|i need (your |some )?(help|advice)|what should i do)\b/i,
  ],
  ['joke', /\b((tell|know) (me )?(a|any|another) jokes?|make me laugh)\b/i],
  ['whereabouts', /\bwhere (do you live|are you|do you come from)\b/i],
  ['favourite', /\byour favou?rite\b/i],
  ['why', /^\W*(why( not| is that)?|how come|really|are you sure)\W*$/i],
  ['choice', /[^?.!] or [^?.!]+\?/i],
  [
    'yesOrNo',
    /(^|[.!,] *|\band )(do|does|did|are|is|was|were|can|could|will|would|have|has|should|may|shall)(n't)? (you|we|i|it|there|that|this|he|she|they)\b[^?]*\?/i,
  ],
  [
    'request',
    /^\W*(please |can you |could you |would you )?(tell|show|teach|sing|read|describe|explain|give|help|write|let's|let us)\b/i,
  ],
  ['yesOrNo', /^\W*(do|did|are|were|can|could|will|would|have) you\b/i],
  [
    'question',
    /\?\s*$|^\W*(what|who|where|when|why|how( (much|many|long|often))?|which)('s| (is|are|was|were|do|does|did|can|would|will))\b/i,
  ],
  ['thanks', /\b(thank(s| you)|thx|cheers)\b/i],
  ['sorry', /\b(sorry|my fault|forgive me|apolog)/i],
  [
    'praise',
    /\b(i (love|like|adore|missed|miss) (you|this|that|talking)|you('re| are) (so |really |very |the )?(kind|sweet|cute|funny|great|best|amazing|beautiful|lovely|nice|wonderful|clever|brave))\b/i,
  ],
  [
    'sad',
    /\b(not (so |very |too )?(happy|good|well|okay|great)|unhappy|sad|tired|lonely|alone|cry|crying|cried|awful|terrible|bad day|rough day|long day|hard day|exhausted|anxious|worried|afraid|scared|hurts?|lost my(?! heart)|broke up|stressed|failed|miss (my|him|her|them))\b/i,
  ],
  [
    'happy',
    /\b(happy|glad|great news|good news|excited|finally|passed|won|got the job|best day|amazing day|can't wait|birthday|proud)\b/i,
  ],
  ['introduction', /\b(my name is|you can call me)\b/i],
  ['laughter', /^\W*(a?(ha){2,}h?|(he){2,}|lol|lmao|😂|🤣)\W*$/i],
  ['agreement', /^\W*(yes|yeah|yep|sure|ok(ay)?|all right|of course|definitely)\b(\W+\w+){0,2}\W*$/i],
  ['denial', /^\W*(no|nope|nah|never|not (really|yet|today))\b(\W+\w+){0,2}\W*$/i],
  ['greeting', /^\W*(hi+|hey+|hello|good (morning|evening|afternoon|day)|greetings|yo|howdy)\b/i],
];

/** How much of a long text is heard: its end. A cry for help is heard wherever it stands. */
const MOST_HEARD = 2000;

export function callOf(text: string): Call {
  const end = text.slice(-MOST_HEARD);
  const found = distressIn(text) ?? SIGNS.find(([, sign]) => sign.test(end))?.[0];
  if (found) return found;
  return end.split(/\s+/).filter((word) => /\p{L}/u.test(word)).length < 3 ? 'short' : 'statement';
}

/** Then nobody jokes, is cross or talks of something else. */
export const needsComfort = (call: Call) => call === 'danger' || call === 'sad';

/** The last of somebody's texts, behind any distress in so many `before` it: the talk is still about that. */
export const heardLast = (said: string[], before = 2) =>
  [...said.slice(0, -1).slice(-before).filter(distressIn), ...said.slice(-1)].join('\n');

/** All of somebody's texts, each as it was heard. */
export const heardEach = (said: string[]) => said.map((_, index) => heardLast(said.slice(0, index + 1)));

/** What was said aloud, sentence by sentence, without actions and marks. */
const sentencesOf = (text: string) =>
  text
    .replace(/\*[^*]*\*/g, ' ')
    .replace(/["“”«»*<>{}]/g, '')
    .replace(/\s+/g, ' ')
    .split(/(?<=[.!?…])\s+/)
    .map((sentence) => sentence.trim());

/** "I have to go" and "I am sorry" say nothing later, and a quarrel or a sorrow is nothing to bring up over tea. */
const NOT_REPEATED: Call[] = ['farewell', 'sorry', 'rude', 'danger', 'sad'];

/** The sentences that a character may quote, turn round or note. One that stands beside a sorrow belongs to it. */
export const repeatable = (text: string) =>
  needsComfort(callOf(text))
    ? []
    : sentencesOf(text).filter((sentence) => !NOT_REPEATED.includes(callOf(sentence)));

/** The last sentence that is worth repeating, whole and without marks of its own; else nothing. */
export function quotable(text: string): string {
  const fits = (sentence: string) => sentence.length <= 90 && /\S+\s+\S+\s+\S+/.test(sentence);
  return repeatable(text).findLast(fits) ?? '';
}

const TURNED: Record<string, string> = {
  'i am': 'you are',
  'i was': 'you were',
  "i'm": "you're",
  i: 'you',
  me: 'you',
  my: 'your',
  mine: 'yours',
  myself: 'yourself',
};

/** "I lost my keys." becomes "you lost your keys". Nothing for a sentence that would come out crooked. */
export function turnedRound(sentence: string): string {
  const plain = sentence.replace(/’/g, "'").replace(/[.!…]+$/, '');
  if (!/^(I|My)\b/i.test(plain) || /\b(you|your|yours|we|us|our)\b|\?/i.test(plain)) return '';
  const turned = plain.replace(
    /\b(i am|i was|i'm|i|me|my|mine|myself)\b/gi,
    (own) => TURNED[own.toLowerCase()]!,
  );
  return /\b(am|was|wasn't)\b/i.test(turned) ? '' : turned;
}
