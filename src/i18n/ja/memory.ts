/*
 * Supplies the Japanese text for managing what a character remembers: filters, edit and delete
 * actions, buying another slot, and two versions of the help pop-up. popupConfigB ties the number
 * of memories to the affinity level, while popupConfigA describes a fixed free number per
 * character.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} changes meaning from string to string: it is the character's name in deleteToast and
 * inputPlaceHolder, but a price in messages in popupConfigB.label3, so check each sentence before
 * filling it. The numbers in popupConfigB.options are memory counts per level, rising by 3 from 3
 * to 15; a friend, for instance, has 6. In options and popover, value is an identifier such as
 * 'all' or 'edit' and stays untranslated.
 */
export default {
  pageTitle: { label: 'メモリー' },
  empty: {
    label:
      'このキャラクターのメモリーはまだありません。\n「+」をタップして追加するか、チャットをしてください。',
  },
  options: [
    { label: 'すべて', value: 'all' },
    { label: '重要', value: 'important' },
  ],
  popover: [
    { label: '編集', value: 'edit' },
    { label: '削除', value: 'delete' },
  ],
  buyMemoryToast: {
    label: '新しいメモリー枠を購入しますか？このメモリーは%{MYCODE}専用です。',
    button: 'はい',
  },
  remainToast: {
    label1: '編集中のメモリーは保存されません。終了しますか？',
    button1: 'はい',
    button2: 'キャンセル',
  },
  deleteToast: {
    label: '%{MYCODE}のメモリーが削除されます。削除しますか？',
    button1: 'はい',
    button2: 'キャンセル',
  },
  popupConfigB: {
    title: 'メモリー',
    label1: '1. メモリーはチャットから作られます。編集や追加もできます。',
    label2: '2. メモリーの数は、キャラクターとのアフィニティレベルによって決まります：',
    label3: '3. 新しいメモリーは %{MYCODE} メッセージで購入できます。',
    button: '了解',
    options: [
      { label: '🙂 知っている', value: 3 },
      { label: '🧑‍🤝‍🧑 友達', value: 6 },
      { label: '💓 気になる人', value: 9 },
      { label: '🌹 恋人', value: 12 },
      { label: '💍 結婚', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'メモリー',
    label1: '1. メモリーはチャットから作られます。編集や追加もできます。',
    label2:
      '2. 各キャラクターには無料のメモリーが %{memSlot} 個あります。新しいメモリーは %{memoryCost} メッセージで購入できます。',
    button: '了解',
  },
  addToImportant: '「重要」に追加',
  removeFromImportant: '「重要」から外す',
  inputPlaceHolder:
    '%{MYCODE}に覚えておいてほしいことを自由に追加できます。細かすぎる内容や複雑な内容は、%{MYCODE}がうまく理解できない場合があります。',
  createTitle: 'メモリーを作成',
  editTitle: 'メモリーを編集',
  formButton: '完了',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    'メモリーがいっぱいのため、新しいメモリーは記録されません。編集するか、新しいメモリーを購入してください。',
  remainingMemory: 'メモリー',
} satisfies Namespace<'memory'>;
