import type { Localize } from '@/i18n/translator';

/** One step of how close a character feels to the user. */
export interface AffinityLevel {
  id: number;
  icon: string;
  /** Icon and name. */
  label: string;
  /** The name alone. */
  label3: string;
  /** The range as people read it. */
  label2: string;
  min: number;
  max: number;
  /** Stands behind the score. */
  suffix: string;
  progress: (score: number) => number;
  bgColor: string;
}

/** In the order in which they are tried: the first that holds the score wins. */
const LEVELS = [
  {
    id: 4,
    icon: '🙂',
    name: 'known',
    min: 0,
    max: 19,
    suffix: '/20',
    label2: '0~20',
    progress: (s) => s / 20,
  },
  {
    id: 5,
    icon: '🧑‍🤝‍🧑',
    name: 'friend',
    min: 20,
    max: 99,
    suffix: '/100',
    label2: '20~100',
    progress: (s) => s / 100,
  },
  {
    id: 6,
    icon: '💓',
    name: 'crush',
    min: 100,
    max: 499,
    suffix: '/500',
    label2: '100~500',
    progress: (s) => s / 500,
  },
  {
    id: 7,
    icon: '🌹',
    name: 'lover',
    min: 500,
    max: 1999,
    suffix: '/2000',
    label2: '500~2000',
    progress: (s) => s / 2000,
  },
  {
    id: 8,
    icon: '💍',
    name: 'partner',
    min: 2000,
    max: Infinity,
    suffix: '',
    label2: '>2000',
    progress: () => 1,
  },
  {
    id: 3,
    icon: '🙁',
    name: 'distant',
    min: -19,
    max: -1,
    suffix: '/-20',
    label2: '-20~0',
    progress: (s) => 1 + s / 20,
  },
  {
    id: 2,
    icon: '💢',
    name: 'annoyed',
    min: -99,
    max: -20,
    suffix: '/-100',
    label2: '-100~-20',
    progress: (s) => 1 + s / 100,
  },
  {
    id: 1,
    icon: '👿',
    name: 'onFire',
    min: -Infinity,
    max: -100,
    suffix: '',
    label2: '<-100',
    progress: () => 0,
  },
] as const satisfies readonly (Omit<AffinityLevel, 'label' | 'label3' | 'bgColor'> & { name: string })[];

const levelOf = (score: number) => LEVELS.find(({ min, max }) => score >= min && score <= max);

const background = (id: number) => (id >= 4 ? '#fff0f5' : id === 1 ? '#d9d9df' : '#d9d9d9');

function inLanguage({ name, ...level }: (typeof LEVELS)[number], localize: Localize): AffinityLevel {
  const label3 = localize(`chat.affinity.${name}`);
  return { ...level, label3, label: level.icon + label3, bgColor: background(level.id) };
}

/** The levels in the language of the given look-up. */
export const getLanguageAffinityTypes = (localize: Localize) =>
  LEVELS.map((level) => inLanguage(level, localize));

/** Nothing for a score that no level holds; a score of 0 is a level. */
export function getAffinityLabelByScore(score: number | null | undefined, localize: Localize) {
  const level = levelOf(score ?? NaN);
  return level && inLanguage(level, localize).label;
}

/** How far the bar is filled, from 0 to 1; nothing for a score between two levels. */
export function affinityProgress(score: number): number | undefined {
  const progress = levelOf(score)?.progress(score);
  return progress === undefined || score >= 0 ? progress : 1 - progress;
}

/** The character's reaction to a message of the user. */
export const AFFINITY_REACTION_TYPE: Record<string, string> = {
  Flirty: '😏',
  Hot: '🔥',
  Laughing: '😂',
  Love: '❤️',
  Sad: '💔',
  Crying: '😭',
  Angry: '😠',
};
