/*
 * Gathers the Japanese text of the app's dialogs, one group of keys per dialog. The groups range
 * from rating the app and updating it, through chat history, reset and running out of hearts, to
 * account deletion, age checks and invite or gift codes. Within a group, title comes with numbered
 * labels and buttons, and the numbers are names, not a promise of display order. Several dialogs
 * split a sentence over neighbouring labels, so those pieces have to be translated together.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'キボトークを楽しんでいますか？',
    subTitle: 'あなたのご意見は、私たちにとって大切です！',
    giveFeedback: '意見を送る',
    rate5Stars: '星5つで評価',
  },
  picker: { button1: 'キャンセル', button2: '確認' },
  newVersion: { button1: '今すぐ更新', button2: 'あとで' },
  chatBrank: {
    title: '新しいチャットを始めますか？',
    label1: 'キャラクターごとの履歴は3つのエントリまでです。さらに増やすには、',
    label2: 'キボトーク プロおよびウルトラサブスクリプションにアップグレード',
    label3: 'してください。下のボタンからサブスクリプションの内容を確認できます。',
    button1: '今はしない',
    button2: 'プランをアップグレード',
    label4: 'キャラクターごとの履歴に残せる会話は3つまでです。',
    button3: '了解',
  },
  chatContext: {
    title: 'プロ／ウルトラのユーザー限定',
    label1: 'Only\u00a0',
    label2: 'Kivotalk Pro and Ultra subscription',
    label3: ' users can use these features. You can click the button below to see your subscription.',
    button1: '今はしない',
    button2: 'プランをアップグレード',
  },
  chatHistoryDelete: {
    title: 'チャット履歴を削除',
    label1: '削除すると、メモリー、親密度、履歴が失われます。これらのメッセージを削除してもよろしいですか？',
    button1: 'いいえ',
    button2: '削除',
  },
  chatSettings: {
    title: '返信の長さとメモリー',
    label1: '返信の最大の長さ',
    label2: 'AI が書ける返信の長さの上限です。上限が高いほど、1通のメッセージで多くのことを伝えられます。',
    label3: '返信の最大の長さ',
    label4:
      'AI が過去の会話をどこまで覚えているかを表します。メモリーが多いほど、以前のメッセージを踏まえて話せます。',
  },
  deleteAccount: {
    title: '本当によろしいですか？',
    label1: 'この操作は取り消せません。',
    label2: 'キャラクター、チャット履歴、フォロワーなど、アカウントのすべての情報が失われます。',
    label3: '確認のため、ユーザIDを入力してください（アカウント設定でコピーできます）',
    label4: '注意: 削除後7日間は、同じアカウントで再登録できません。',
    button1: 'キャンセル',
    button2: 'アカウント削除',
    placeholder: 'あなたのユーザID',
    errorToast1: 'ユーザIDを入力してください',
  },
  inviteCode: {
    title: '招待コードを入力',
    label1: '受け取った招待コードを入力してください。',
    label2: '招待を受けられるのは、お一人につき1回のみです。',
    button1: '確認',
  },
  chatReset: {
    title: 'チャットをリセット',
    label1:
      'リセットすると、すべてのメモリー、親密度、履歴が削除され、ペルソナはデフォルトに戻ります。チャットをリセットしてもよろしいですか？',
    button1: 'いいえ',
    button2: 'リセット',
  },
  chatModal1: {
    title: 'ハートがなくなりました。',
    label1: '',
    label2:
      '明日ログインして無料のデイリーボーナスをゲットするか、メッセージを追加購入してチャットを続けましょう。',
    button1: 'ハートをゲット',
    button2: 'デイリーボーナスを確認',
  },
  chatModal: {
    title: 'ハートがなくなりました 😭',
    label1:
      '明日ログインして無料のデイリーボーナスをゲットするか、メッセージを追加購入してチャットを続けましょう。 ✨',
    button1: 'ハートをゲット',
  },
  affinity: {
    affinity: '❤️‍🔥親密度',
    beta: 'ベータ',
    label: 'あなたの言葉で、キャラクターの気分やあなたへの好感度が変わります',
    chatButton: '完了',
    label2: '❤️親密度',
    label3: 'キャラクターはそのときの気分に合わせて、あなたの言葉に絵文字で反応します',
    label4: 'はじめまして',
  },
  messageEdit: { button1: 'キャンセル', button2: '編集' },
  mentionPopup: {
    button: '確認',
    label1: '誰を @ でメンションしますか？',
    label2: '@ でメンションした相手は、必ず投稿に返信します。',
  },
  checkAgeModal: {
    button: '確認',
    title11: 'コンテンツに関するご注意',
    label11: '一部のコンテンツは成人向けで、露骨な表現を含む場合があります。18歳未満の方には適していません。',
    title22: 'コンテンツ制限のお知らせ',
    label22: '年齢制限により、一部の機能とコンテンツはご利用いただけません。',
    label33: '18歳未満のユーザーの安全を守るための措置です。',
    label44: '18歳以上です',
    label55: '継続することで、以下に同意したものとみなされます：',
    label66: '利用規約',
    label77: 'いいえ、18歳以上です',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: '登録に関するお知らせ',
    label1: '以前のアカウントは削除されました。再登録まで7日間お待ちください。',
    button1: 'OK',
  },
  giftCode: {
    title: 'ギフトコードを入力',
    label1:
      '受け取ったギフトコードを入力してください。{{link_discord}} や {{link_x}} をフォローすると、さらにコードをゲットできます。',
    label2: '各ギフトコードは、お一人につき1回のみ使用できます。',
    button1: '確認',
  },
} satisfies Namespace<'dialog'>;
