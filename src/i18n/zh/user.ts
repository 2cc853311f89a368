/*
 * Supplies the Traditional Chinese texts of a creator's page, including blocking. In block,
 * button1 cancels and button2 confirms.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '創作者' },
  follower: { label: '粉絲' },
  tabs: [{ label: '角色', value: 'role-created' }],
  block: {
    label: '封鎖',
    title: '要封鎖這位使用者嗎？',
    content: '確定要封鎖這位使用者嗎？您將不會再看到對方建立的任何內容。',
    button1: '取消',
    button2: '是',
  },
  userBanned: '這位使用者因建立違反社群準則的角色，已被永久封禁。',
  showBtn: '展開',
  hideBtn: '收合',
} satisfies Namespace<'user'>;
