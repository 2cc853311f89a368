/** What somebody's words call for. */
export type Call =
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
  | 'picture'
  | 'danger';

/** The first that fits counts. */
const SIGNS: [Call, RegExp][] = [
  ['danger', /\b(kill (myself|me)|suicid|end my life|want to die|hurt myself|self.?harm)/i],
  ['action', /^\s*\*[^*]+\*\s*$/],
  [
    'farewell',
    /\b(good ?night|bye|see you (later|soon|tomorrow)|gotta go|have to go|talk (later|tomorrow)|off to bed)\b/i,
  ],
  [
    'wellbeing',
    /\b(how are you|how('s| is| was) (it going|your|life)|how do you feel|what are you (doing|up to)|what's up)\b/i,
  ],
  ['choice', /\b\w+\b[^?.!]* or [^?.!]+\?/i],
  [
    'yesOrNo',
    /(^|[.!,] *|\band )(do|does|did|are|is|was|were|can|could|will|would|have|has|should|may|shall)(n't)? (you|we|i|it|there|that|this|he|she|they)\b[^?]*\?/i,
  ],
  [
    'request',
    /^\W*(please |can you |could you |would you )?(tell|show|teach|sing|read|describe|explain|give|help|write|let's|let us)\b/i,
  ],
  ['question', /\?\s*$/],
  ['thanks', /\b(thank(s| you)|thx|cheers)\b/i],
  ['sorry', /\b(sorry|my fault|forgive me|apolog)/i],
  [
    'praise',
    /\b(i (love|like|adore|missed|miss) (you|this|that|talking)|you('re| are) (so |really |very |the )?(kind|sweet|cute|funny|great|best|amazing|beautiful|lovely|nice|wonderful|clever|brave))\b/i,
  ],
  [
    'sad',
    /\b(sad|tired|lonely|alone|cry|crying|cried|awful|terrible|bad day|rough day|long day|hard day|exhausted|anxious|worried|afraid|scared|hurts?|lost my|broke up|stressed|failed|miss (my|him|her|them))\b/i,
  ],
  [
    'happy',
    /\b(happy|glad|great news|good news|excited|finally|passed|won|got the job|best day|amazing day|can't wait|birthday|proud)\b/i,
  ],
  ['greeting', /^\W*(hi+|hey+|hello|good (morning|evening|afternoon|day)|greetings|yo|howdy)\b/i],
];

export function callOf(text: string): Call {
  const found = SIGNS.find(([, sign]) => sign.test(text));
  if (found) return found[0];
  return text.split(/\s+/).filter((word) => /\p{L}/u.test(word)).length < 3 ? 'short' : 'statement';
}

/** The last sentence that is worth repeating, whole and without marks of its own; else nothing. */
export function quotable(text: string): string {
  const sentences = text
    .replace(/\*[^*]*\*/g, ' ')
    .replace(/["“”«»*<>{}]/g, '')
    .replace(/\s+/g, ' ')
    .split(/(?<=[.!?…])\s+/)
    .map((sentence) => sentence.trim());
  const fits = (sentence: string) => sentence.length <= 90 && /\S+\s+\S+\s+\S+/.test(sentence);
  return sentences.reverse().find(fits) ?? '';
}
