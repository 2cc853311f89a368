/*
 * Provides the Japanese labels for listing, creating and editing the user's personas. The three
 * submit buttons read done, create and update, so the number in the key selects the wording.
 */
import type { Namespace } from '../texts';

/**
 * The prompt placeholder promises that only the user sees this text, so it must match how personas
 * are shown.
 */
export default {
  pageTitle: { label: 'マイパーソナ' },
  createTitle: { label: 'パーソナを作成' },
  editTitle: { label: 'パーソナを編集' },
  deleteButton: { label: '削除' },
  editButton: { label: '編集' },
  submitButton1: { label: '完了' },
  submitButton2: { label: '作成' },
  submitButton3: { label: '更新' },
  name: { label: 'あなたの名前' },
  gender: { label: '性別' },
  avatar: { label: 'パーソナのアバター' },
  default: { label: 'デフォルト' },
  prompt: {
    label: '自分について',
    placeholder:
      'キャラクターに知ってほしいこと（年齢、外見など）を自由にご記入ください。この内容はあなただけが見られます。',
    age: '年齢',
    appearance: '外見',
    personality: '性格',
  },
  setDefault: 'すべてのチャットのデフォルトにする',
} satisfies Namespace<'persona'>;
