/*
 * Provides the Japanese texts for a creator's page, including the block prompt and the notice for
 * a banned user.
 */
import type { Namespace } from '../texts';

/**
 * In block, button1 cancels and button2 confirms, so swapping them would reverse the choice.
 */
export default {
  pageTitle: { label: 'クリエイター' },
  follower: { label: 'フォロワー' },
  tabs: [{ label: 'キャラクター', value: 'role-created' }],
  block: {
    label: 'ブロック',
    title: 'このクリエイターをブロックしますか？',
    content: 'このクリエイターが作成したコンテンツは、今後表示されなくなります。',
    button1: 'キャンセル',
    button2: 'はい',
  },
  userBanned:
    'このユーザーは、コミュニティガイドラインに違反するキャラクターを作成したため、永久にブロックされました。',
  showBtn: '表示',
  hideBtn: '非表示',
} satisfies Namespace<'user'>;
