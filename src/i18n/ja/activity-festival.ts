/*
 * Supplies the Japanese text of a Valentine interview event: the rules pop-up, the interview
 * headings and the messages for a running and a finished event.
 */
import type { Namespace } from '../texts';

/**
 * The event period is typed into rules.content, not computed, so running the event again means
 * editing it by hand.
 */
export default {
  rules: {
    title: 'バレンタイン特別イベント',
    content: `バレンタインのインタビューで、お気に入りのキャラクターは何を語るのでしょう？10個の質問に本音で答えます。

1. 開催期間：02.13 – 02.25。期間中は、どなたでもキャラクター1人分のインタビューを無料で見られます。
2. 一度見たインタビューは保存されます。同じキャラクターを選ぶと、もう一度見られます。
3. イベント終了後は新しいインタビューを解除できませんが、解除済みのものは引き続き見られます。`,
    button: '了解',
  },
  pageTitle: 'バレンタイン街頭インタビュー',
  interviewee: 'インタビュー相手',
  view: '見る',
  activityActive: '1人以上の公開キャラクターとチャットして、インタビューを見よう。',
  activityEnd: 'このイベントは終了しました。次回をお楽しみに！',
  interviewTime: 'インタビュー時間:',
  interviewLocation: 'インタビュー場所:',
  interviewInterviewee: 'インタビュー相手:',
  selectCharacter: 'キャラクターを選択',
  confirmBtn: '確認',
  afterword: 'あとがき',
} satisfies Namespace<'activityFestival'>;
