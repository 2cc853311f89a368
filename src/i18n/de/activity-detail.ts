/*
 * German tabs and create button of an activity's detail page; the tab values are codes and stay
 * untranslated.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Empfohlen', value: 'recommend' },
    { label: 'Neueste', value: 'latest' },
  ],
  createBtn: 'Erstellen',
} satisfies Namespace<'activityDetail'>;
