/*
 * Thai heading and empty-list text of the message assistant, checked by `satisfies` at compile
 * time.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ผู้ช่วยข้อความ' },
  empty: { label: 'ยังไม่มีความคิดเห็น' },
} satisfies Namespace<'assistant'>;
