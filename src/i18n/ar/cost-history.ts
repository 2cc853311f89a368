/*
 * Arabic title and tab labels of the hearts history; the tab values are untranslated keys.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'السجل' },
  tabs: [
    { label: 'المكاسب', value: 'earned' },
    { label: 'الاستخدام', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
