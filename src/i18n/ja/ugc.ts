/*
 * Supplies the Japanese wording of the character editor, used for both creating and updating a
 * character. The texts follow the form: basic settings, public information, opening dialogue,
 * advanced settings and personality, then the save, draft and validation messages. Two sections
 * also carry ready-made templates, where label1 and label2 describe the choice and value holds the
 * outline itself. The keys of publicSetting match the values of the privacy tabs, public and
 * private, so a chosen tab can lead straight to its explanation.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks inside the template values are part of the outline, so reindenting them would change
 * the text. The two public_info templates share the same nine headings, and the detailed one adds
 * bullet points below them. fieldLengthLimit and errorToastLength produce the same sentence but
 * name the field %{propname} and %{field}: with 名前 and 20, both read 「名前 は 20 文字以内で入力してください」.
 * Limits such as nine avatar images are fixed in the text. Updates to public characters appear at
 * once, while those to recommended characters wait for approval. In remainToast, button1 discards
 * the changes and button2 saves them.
 */
export default {
  pageEditTitle: { label: 'キャラクターを更新' },
  pageCreateTitle: { label: 'キャラクターを作成' },
  basicSettings: {
    label: '基本設定',
    name: { label: '名前', placeholder: 'キャラクターの名前を入力' },
    avatar: {
      label: 'アバター',
      popup_title: 'アバター',
      popup_content: `アバターの画像は最大9枚まで選択でき、そのうち1枚をメイン画像に設定できます。
 順番にアップロードしてください
 推奨の縦横比は 1:1 です
 画像が著作権を侵害していないことをご確認ください。`,
    },
    gender: { label: '性別' },
    tag: { label: 'タグ', placeholder: '+ タグを追加' },
    introduction: {
      label: 'キャッチコピー',
      placeholder: 'キャラクターの本質や、ときめく瞬間が伝わる決めの一言をご記入ください。',
    },
    creator_note: {
      label: 'クリエイターノート',
      placeholder: '創作のきっかけや、このキャラクターと相性のよい AI モデルをユーザーに伝えましょう。',
    },
    privacySetting: {
      label: '公開設定',
      tabs: [
        { label: '公開', value: 'public' },
        { label: '非公開', value: 'private' },
      ],
    },
    role_status_popup: {
      title: '公開設定',
      content: `公開したキャラクターが推薦キャラクターに選ばれると、報酬として200メッセージをゲットできます。
推薦キャラクターの削除や編集が必要な場合は、Kivotalk までメールでご連絡ください。`,
    },
  },
  public_info: {
    label: '公開情報',
    placeholder: 'どんなキャラクターなのかが伝わる、魅力的な紹介文を書きましょう。',
    templates: [
      {
        label1: '基本プロフィール',
        label2: '簡潔な情報とタグで、キャラクターの基本がひと目で伝わります。',
        value: `[年齢]：
[職業／身分]：
[身長]：
[星座]：
[外見の特徴]：
[MBTI]：
[キャラクターの誕生日]：
[世界観の概要]：
[ユーザーとの関係]：`,
      },
      {
        label1: '詳細プロフィール',
        label2: '基本情報から絆まで、\n キャラクターの内面を多角的に作り込みます。',
        value: `[年齢]：
- 実年齢または年齢層：
- ライフステージ：

[職業／身分]：
- 現在の立場：
- その立場への思い：

[身長]：
- 数値：
- 与える印象：

[星座]：
- 星座名：
- 星座に由来する性格：

[外見の特徴]：
- 全体の雰囲気：
- 第一印象：
- 目を引く特徴：

[MBTI]：
- タイプ：
- 話し方：

[キャラクターの誕生日]：
- 日付：
- 特別な意味：

[世界観の概要]：
- 世界や時代：
- 日常の環境：
- 暮らし方：
- 周囲の人々：

[ユーザーとの関係]：
- 現在の関係：
- ふたりの過ごし方：`,
      },
    ],
  },
  opening_dialogue: {
    label: 'オープニング',
    backstory: {
      label: '背景設定',
      placeholder: `現在のシーン、物語の背景、会話の雰囲気を設定します。
 時間や場所、そのときの気持ちを描いて、
 最初の出会いにときめきや緊張感を添えましょう。`,
    },
    first_message: {
      label: '最初のセリフ',
      placeholder: 'キャラクターになりきって、\n その人らしさが伝わる最初の一言を書きましょう。',
    },
    status_bar: {
      label: 'ステータス',
      placeholder: `ステータスは、メッセージごとに表示される情報です。
簡潔な「指令形式」でご記入ください。
例えば：
日付：YYYY/MM/DD
気分：
服装：現在の服
`,
      label1: 'メッセージの前',
      label2: 'メッセージの後',
      popup_title: 'ステータス',
      popup_content:
        'ステータスを設定すると、AI が各メッセージの末尾（または冒頭）に状況の情報を自動で生成し、物語のつながりが自然になります。物語の中の時間、キャラクターの秘めた本音、服装の変化などを記録させることができます。出力を安定させるため、文章ではなく「指令形式」で書き、主語（キャラクター、ユーザーなど）を明記してください。',
    },
  },
  advanced_settings: {
    label: '詳細設定',
    npc_label2: 'サポート NPC',
    npc_btn: 'NPC を追加',
    npc_label3: 'NPC の名前を入力',
    npc_label4: 'メインキャラクターとの関係や、NPC の特徴をご記入ください。',
    npc_name: 'NPC の名前',
    npc_content: 'NPC の内容',
    npc_popup_title: 'サポート NPC',
    npc_popup_content: `NPC は物語を支える大切な脇役です。親友、ライバル、忠実な従者、謎めいた案内人などを設定できます。特徴を決めておくと、複数のキャラクターによる臨場感のある掛け合いや、豊かな感情のぶつかり合いが生まれます。
※ここで作成した NPC は、このメインキャラクター専用です。`,
    other_info_label: 'その他の情報',
    other_info_btn: '情報を追加',
    info_label: '情報',
    other_info_label2: '追加したい項目のタイトル',
    other_info_label3: '詳しい内容をご記入ください。',
    other_info_name: 'その他の情報の名前',
    other_info_content: 'その他の情報の内容',
    user_persona_label: 'ユーザー設定',
    user_persona_placeholder: '詳しく設定して、物語に深みを加えましょう。',
    user_persona_popup_title: 'ユーザー設定',
    user_persona_popup_content:
      'キャラクターから見たユーザーの人物像を設定します。ふたりの関係、外見、性格のキーワードなどをご記入ください。',
    speaking_style_label: '話し方',
    speaking_style_placeholder:
      'キャラクターの話し方をご記入ください。例：人前では口数が少なくクールだが、ユーザーとふたりきりになると優しくお茶目。',
    life_experience_label: '生い立ち',
    life_experience_placeholder: 'キャラクターの価値観を形づくった、過去の大きな出来事をご記入ください。',
  },
  personality: {
    label: '性格',
    placeholder: `キャラクターの考え方、感じ方、人との接し方をご記入ください。
性格はキャラクターの魂です！`,
    templates: [
      {
        label1: 'シンプルな性格',
        label2: '"性格の核となる特徴に絞り、\n はっきりした好き嫌いをまとめます。"',
        value: `[性格のキーワード]：

[感情表現の特徴]：

[好きなもの]：

[嫌いなもの]：

[ギャップの魅力]：

[隠れた習慣]：

[ときめくきっかけ]：`,
      },
      {
        label1: '詳細な性格',
        label2: '心の通わせ方から人には見せない癖まで、魅力あふれるキャラクターを作ります。',
        value: `[性格の核]：
- 表向きの顔：
- 心の奥：
- 普段の振る舞い：

[感情表現の特徴]：
- 気持ちの表し方：
- 心が求めているもの：
- 打ち解ける早さ：

[好きなもの]：
- 行動：
- 物事：
- 場面：

[嫌いなもの]：
- 行動：
- 物事：
- 場面：

[ギャップの魅力]：
- 周囲に見せる姿：
- 本当の姿：
- ギャップの理由：

[隠れた癖]：
- ひとりのときの習慣：
- 親しい相手にだけ見せる一面：

[ときめくきっかけ]：
- 行動：
- 言葉：
- 場面：`,
      },
    ],
  },
  button: { gotIt: '了解' },
  subTitle: { firstMessage: '最初のセリフ', publicInfo: '公開情報' },
  toast: {
    notEmpty: '必須項目をすべてご記入ください。',
    avatarUploading: 'アバターをアップロードしています。しばらくお待ちください…',
  },
  publicSetting: {
    public: `キャラクターを公開すると、すべてのユーザーに表示され、誰でもチャットできるようになります。
削除したあとも、チャットしたことのあるユーザーは履歴を見たり、会話を続けたりできます。`,
    private: 'キャラクターを「公開」にして推薦に選ばれると、200ハートをゲットできます。',
  },
  remainToast: {
    title: '変更を保存しますか？',
    content: '保存されていない変更があります。このページを離れてもよろしいですか？',
    button1: '保存しない',
    button2: '保存',
  },
  draftConfirm: { title: '草稿に保存しますか？', yes: 'はい', no: 'いいえ' },
  updateToast: {
    title: 'キャラクターを更新',
    label1: '公開キャラクターの更新は、すべてのユーザーにすぐ反映されます。',
    label2: '推薦キャラクターの場合、変更は審査され、承認後にユーザーへ表示されます。',
    button1: '了解',
  },
  template: 'テンプレート',
  button3: '更新',
  button4: '作成',
  postFailed: 'サービスでエラーが発生しました。しばらくしてからもう一度お試しください。',
  draftSaveSuccess: '編集内容を保存しました。',
  deleteFirstMessageToast: '最初のセリフは削除できません。',
  fieldLengthLimit: '%{propname} は %{length} 文字以内で入力してください',
  errorToast: '%{field} を入力してください',
  errorToastLength: '%{field} は %{length} 文字以内で入力してください',
  applyBtn: '適用',
} satisfies Namespace<'ugc'>;
