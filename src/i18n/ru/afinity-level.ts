/*
 * Words a closeness page in Russian; "дн." fits any number of days.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Уровень афинити' },
  connected: 'Вместе уже',
  days: 'дн.',
  affection: 'Привязанность',
} satisfies Namespace<'afinityLevel'>;
