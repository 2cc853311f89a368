/*
 * Indonesian text for an activity page: two list tabs with fixed values, and a create button.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Direkomendasikan', value: 'recommend' },
    { label: 'Terbaru', value: 'latest' },
  ],
  createBtn: 'Buat',
} satisfies Namespace<'activityDetail'>;
