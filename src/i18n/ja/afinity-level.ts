/*
 * Supplies Japanese affinity labels; the phrase for time since meeting and its day unit are
 * separate strings.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'アフィニティレベル' },
  connected: '出会ってから',
  days: '日',
  affection: '好感度',
} satisfies Namespace<'afinityLevel'>;
