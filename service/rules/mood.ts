import { callOf, needsComfort } from '../writer/hearing';

const COMFORTING = { emoji: 'Crying', face: '🤗', change: 2 };

/** How a character takes what the user says: its reaction, the face of its reply, and the change of affinity. */
const MOODS = [
  { emoji: 'Angry', face: '😤', change: -12, words: /\b(hate|stupid|idiot|shut up|ugly|go away)\b/i },
  { emoji: 'Sad', face: '🥺', change: -4, words: /\b(goodbye forever|leave me|boring|whatever)\b/i },
  { emoji: 'Love', face: '🥰', change: 6, words: /\b(love|adore|marry|kiss)\b|❤|💕/i },
  {
    emoji: 'Flirty',
    face: '😳',
    change: 4,
    words: /\b(cute|handsome|beautiful|pretty|miss(ed)? you|date)\b|😘|😉/i,
  },
  { emoji: 'Laughing', face: '😄', change: 3, words: /\b(haha+|lol|joke|funny)\b|😂|🤣/i },
  { ...COMFORTING, words: /\b(sad|lonely|cry(ing)?|lost|tired)\b|😢|😭/i },
  { emoji: 'Hot', face: '😊', change: 3, words: /\b(wow|amazing|brilliant|thank(s| you))\b|🔥/i },
];

export function moodOf(text: string): { emoji?: string; face?: string; change: number } {
  // Grief may say "hate" or "leave me" without meaning the character.
  if (needsComfort(callOf(text))) return COMFORTING;
  return MOODS.find(({ words }) => words.test(text)) ?? { change: 1 };
}

/** Scores from which the diary keeps a page of a special kind. */
const STEPS = [
  ['partner', 2000],
  ['lover', 500],
  ['crush', 100],
] as const;

export const stepReached = (before: number, after: number) =>
  STEPS.find(([, score]) => before < score && after >= score)?.[0];
