/*
 * Arabic labels of the screen that shows closeness to a character.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'مستوى الترابط' },
  connected: 'على تواصل منذ',
  days: 'أيام',
  affection: 'المودة',
} satisfies Namespace<'afinityLevel'>;
