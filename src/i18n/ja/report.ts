/*
 * Supplies the Japanese wording of the report form, where the user picks a place and a kind of
 * problem and then adds details. Each option pairs a Japanese label with a fixed English value.
 */
import type { Namespace } from '../texts';

/**
 * Both lists end in the same label, その他, but their values are 'Something else' and 'Others', so
 * the entries cannot be swapped.
 */
export default {
  pageTitle: { label: '報告' },
  submitButton: { label: '送信' },
  content: { placeholder: '報告の詳細をご記入ください' },
  surfaceLabel: '報告する箇所を選択',
  problemLabel: '問題の種類を選択',
  problems: [
    { label: '性的なコンテンツ', value: 'Sexual content' },
    { label: '自殺や自傷行為', value: 'Suicide or self-harm' },
    { label: '子どもの安全', value: 'Child safety' },
    { label: 'ヘイトスピーチや差別', value: 'Hate speech and discrimination' },
    { label: 'その他', value: 'Something else' },
  ],
  surfaces: [
    { label: '画像', value: 'Image' },
    { label: '名前／キャッチフレーズ', value: 'Name/Tagline' },
    { label: 'あいさつ', value: 'Greeting' },
    { label: 'メッセージ', value: 'Messages' },
    { label: 'その他', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
