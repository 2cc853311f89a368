/*
 * Supplies the Traditional Chinese texts of the drafts page. The limit of 30 is written into the
 * sentence as plain text.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '草稿' },
  empty: { label: '還沒有草稿' },
  delete: { confirm: '要刪除這則草稿嗎？', yes: '是', no: '否' },
  draftToast: {
    title: '草稿已達上限',
    label1: '您的草稿已達 30 則的上限。',
    label2: '若要儲存這則新草稿，請先刪除至少一則現有草稿。',
    button2: '關閉',
    button1: '前往草稿',
  },
} satisfies Namespace<'roleDrafts'>;
