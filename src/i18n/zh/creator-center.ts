/*
 * Supplies the Traditional Chinese texts of the creator center; the placeholder %{num1} must keep
 * its exact spelling.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: '創作者中心',
  followers: '粉絲',
  characters: '角色',
  chat: '聊天',
  showCreator: '建立至少 %{num1} 個公開角色後，將從下一個統計週期開始產生週報',
  overview: '總覽',
  more: '更多',
  create: '建立',
  draft: '草稿',
  community: '社群',
} satisfies Namespace<'creatorCenter'>;
