/*
 * Provides the Japanese texts for the drafts page, its delete prompt and the notice shown at the
 * draft limit.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is written into label1, so it must follow the real limit.
 */
export default {
  pageTitle: { label: '草稿' },
  empty: { label: '草稿はまだありません' },
  delete: { confirm: 'この草稿を削除しますか？', yes: 'はい', no: 'いいえ' },
  draftToast: {
    title: '草稿が上限に達しました',
    label1: '保存できる草稿は最大30件です。',
    label2: '新しい草稿を保存するには、既存の草稿を1件以上削除してください。',
    button2: '閉じる',
    button1: '草稿を見る',
  },
} satisfies Namespace<'roleDrafts'>;
