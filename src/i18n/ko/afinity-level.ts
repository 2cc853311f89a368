/*
 * Labels the affection level page in Korean, including its day unit.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '호감도' },
  connected: '연결되어 있습니다',
  days: '일',
  affection: '애정도',
} satisfies Namespace<'afinityLevel'>;
