/*
 * Supplies the Dutch sort tabs and create button label for an activity page.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Aanbevelen', value: 'recommend' },
    { label: 'Laatste', value: 'latest' },
  ],
  createBtn: 'Maken',
} satisfies Namespace<'activityDetail'>;
