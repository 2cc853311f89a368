/*
 * French sort tabs and create button for an activity page; the value keys stay in English.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Recommander', value: 'recommend' },
    { label: 'Dernier', value: 'latest' },
  ],
  createBtn: 'Créer',
} satisfies Namespace<'activityDetail'>;
