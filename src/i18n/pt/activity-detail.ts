/*
 * Portuguese tab captions and create button; the tab values stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Recomendados', value: 'recommend' },
    { label: 'Recentes', value: 'latest' },
  ],
  createBtn: 'Criar',
} satisfies Namespace<'activityDetail'>;
