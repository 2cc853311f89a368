/*
 * Traditional Chinese text for choosing which characters can see and answer the user's posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: '邀請更多朋友' },
  suggested: { label: '推薦' },
  searchPlaceholder: { label: '搜尋更多角色' },
  selectAll: { label: '全選' },
  pageTitle: {
    label: '我的連結',
    label2: '您想和誰建立連結？',
    label3: '您可以自由發文，您選擇的對象都能看到並回覆。',
  },
  button: { confirm: '確認' },
} satisfies Namespace<'connection'>;
