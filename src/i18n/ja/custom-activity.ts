/*
 * Supplies the Japanese notice on what changes once a character is recommended. The numbering in
 * label2 and label3 is typed into the text, so reordering them means renumbering.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: '推薦キャラクター',
    label1:
      'すべてのユーザーに安定した質の高い体験をお届けするため、キャラクターが推薦されると次のようになります',
    label2: '1. キャラクターがより多くの人の目に留まります',
    label3:
      '2. キャラクターの削除や非公開への変更はできなくなり、以降の編集には編集部の承認が必要です（通常の編集は承認されますのでご安心ください）',
    button1: '了解',
    button2: 'キャンセル',
  },
  toastMsg: '繰り返し応募しないでください',
} satisfies Namespace<'customActivity'>;
