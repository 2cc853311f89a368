/*
 * Traditional Chinese title and earned/used tabs for the history page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '紀錄' },
  tabs: [
    { label: '已獲得', value: 'earned' },
    { label: '已使用', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
