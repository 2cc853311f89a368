/*
 * Traditional Chinese captions for the affinity level page, including days spent together.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '親密度等級' },
  connected: '已相伴',
  days: '天',
  affection: '好感度',
} satisfies Namespace<'afinityLevel'>;
