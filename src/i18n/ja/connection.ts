/*
 * Supplies the Japanese text for choosing which characters see and answer a post, with search,
 * select-all and invite labels.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: '友達をもっと招待' },
  suggested: { label: 'おすすめ' },
  searchPlaceholder: { label: 'ほかのキャラクターを検索' },
  selectAll: { label: 'すべて選択' },
  pageTitle: {
    label: 'マイコネクション',
    label2: '誰とつながりたいですか？',
    label3: '自由に投稿できます。あなたが選んだ相手が投稿を見て、返信してくれます。',
  },
  button: { confirm: '確認' },
} satisfies Namespace<'connection'>;
