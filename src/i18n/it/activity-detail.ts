/*
 * Italian tab labels and create button for an activity's detail page.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Raccomandato', value: 'recommend' },
    { label: 'Ultimo', value: 'latest' },
  ],
  createBtn: 'Crea',
} satisfies Namespace<'activityDetail'>;
