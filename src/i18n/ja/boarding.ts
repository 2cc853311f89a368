/*
 * Supplies the Japanese text for the first steps of a new user: gender, age, notifications and
 * preferred character types.
 */
import type { Namespace } from '../texts';

/**
 * The numeric value identifies the gender and does not follow list order: male is 2, female is 1
 * and other is 3, so a moved entry must take its number along. show leaves out the emoji that
 * label and display contain. label3, label4 and label5 are consecutive pieces of one sentence,
 * with a figure belonging between label3 and label4.
 */
export default {
  gender: [
    { label: '👨 男性', value: 2, show: '男性', display: '👨 男性' },
    { label: '👩 女性', value: 1, show: '女性', display: '👩 女性' },
    { label: '🤖 その他', value: 3, show: 'その他', display: '🤖 その他' },
  ],
  yourGender: 'あなたの性別',
  yourAge: 'あなたの年齢',
  genderIntro:
    '未成年の方には、おすすめされるコンテンツと利用できる操作が厳しく制限されます。NSFW コンテンツなどの不適切なコンテンツはすべて禁止されます。',
  buttonContinue: '続ける',
  buttonStart: '今すぐ始める',
  buttonSetting: '設定を開く',
  buttonSkip: 'スキップ',
  charaterLove: 'Kivotalk でどんなタイプのキャラクターに出会いたいですか？',
  label1: 'お知らせを受け取る',
  label2: 'キャラクターからのメッセージを見逃さないよう、設定でリマインダーをオンにしてください',
  label3: 'その数、なんと ',
  label4: 'を超えるキャラクターから',
  label5: '好みの相手を見つけましょう',
  label10: 'タイプを1～4つ選んでください。',
  toastError: '性別を選択してください',
  toastErrorInterestGender: '興味のある性別を選択してください',
  toastErrorInterestCharacter: '好きなキャラクターのタイプを選択してください',
  likes: 'どんなキャラクターがお好みですか？',
  likesDescription: '複数選択できます。興味のある性別のキャラクターをホーム画面でおすすめします。',
} satisfies Namespace<'boarding'>;
