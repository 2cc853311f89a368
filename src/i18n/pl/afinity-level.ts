/*
 * Polish labels for the affinity level page; connected and days read as one phrase around a
 * number, as in "Znacie się od 12 dni".
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Poziom afinity' },
  connected: 'Znacie się od',
  days: 'dni',
  affection: 'Affekcja',
} satisfies Namespace<'afinityLevel'>;
