/*
 * Vietnamese history labels; the tab values earned and usage stay untranslated as identifiers.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Lịch sử' },
  tabs: [
    { label: 'Đã nhận', value: 'earned' },
    { label: 'Đã dùng', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
