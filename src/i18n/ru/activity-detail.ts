/*
 * Gives the Russian labels for two list tabs and a create button.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Рекомендуемое', value: 'recommend' },
    { label: 'Последние', value: 'latest' },
  ],
  createBtn: 'Создать',
} satisfies Namespace<'activityDetail'>;
