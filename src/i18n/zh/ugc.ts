/*
 * Supplies the Traditional Chinese texts of the form for creating and editing a character. They
 * follow the form's sections, from basic settings through public info, opening dialogue and
 * advanced settings to personality, and end with the buttons, toasts and confirmations around it.
 * public_info and personality also carry ready-made templates: label1 and label2 describe a
 * template to the creator, while value is the outline to be filled in. Here value is therefore
 * translated text, unlike the tab values public and private, which are fixed words.
 */
import type { Namespace } from '../texts';

/**
 * Whitespace in the backtick strings counts: popup_content of the avatar starts with a line break,
 * and empty lines keep template sections apart. The short and detailed templates cover the same
 * topics, nine for public info and seven for personality, so a topic added to one belongs in the
 * other too. fieldLengthLimit takes %{propname} while the similar errorToastLength takes %{field},
 * so they cannot share arguments; with 名稱 and 20 the latter reads 名稱 不能超過 20 個字元. In remainToast
 * button1 discards and button2 saves, so their order carries meaning.
 */
export default {
  pageEditTitle: { label: '更新角色' },
  pageCreateTitle: { label: '建立角色' },
  basicSettings: {
    label: '基本設定',
    name: { label: '名稱', placeholder: '輸入角色名稱' },
    avatar: {
      label: '頭像',
      popup_title: '頭像',
      popup_content: `
最多可選擇9張圖片作為頭像，並可將其中一張設為主要圖片。
請依序上傳
建議使用1:1的圖片
請確認上傳的圖片未侵犯任何著作權。`,
    },
    gender: { label: '性別' },
    tag: { label: '標籤', placeholder: '+ 新增標籤' },
    introduction: { label: '標語', placeholder: '寫一句招牌台詞，道出角色的核心魅力或令人心動的瞬間。' },
    creator_note: {
      label: '創作者的話',
      placeholder: '和玩家分享您的靈感來源，或哪個 AI 模型最適合這個角色。',
    },
    privacySetting: {
      label: '隱私設定',
      tabs: [
        { label: '公開', value: 'public' },
        { label: '私人', value: 'private' },
      ],
    },
    role_status_popup: {
      title: '公開設定',
      content: `設為公開的角色有機會獲選為推薦角色，並獲得 200 則訊息的獎勵。
如需刪除或編輯推薦角色，請透過電子郵件聯絡 Kivotalk。`,
    },
  },
  public_info: {
    label: '公開資訊',
    placeholder: '寫一段引人入勝的介紹，讓大家認識這個角色。',
    templates: [
      {
        label1: '基本檔案',
        label2: '用簡潔的資訊與標籤，讓玩家一眼掌握角色的基本設定。',
        value: `[年齡]：
[職業/身分]：
[身高]：
[星座]：
[外貌特徵]：
[mbti]：
[生日]：
[角色世界觀介紹]：
[與用戶的關係]：`,
      },
      {
        label1: '詳細檔案',
        label2: '從基本資料到情感羈絆，全方位塑造角色立體的靈魂。',
        value: `[年齡]：
- 實際年齡或年齡層：
- 人生階段：


[職業/身分]：
- 目前的身分：
- 如何看待這個身分：


[身高]：
- 數值：
- 給人的感覺：


[星座]：
- 所屬星座：
- 源自星座的特質：


[外貌特徵]：
- 整體外型：
- 第一印象：
- 獨特之處：


[MBTI]：
- 類型：
- 說話方式：


[生日]：
- 日期：
- 特殊意義：


[角色世界觀介紹]：
- 世界或時代：
- 日常環境：
- 生活方式：
- 身邊的人：


[與用戶的關係]：
- 目前的關係：
- 相處模式：`,
      },
    ],
  },
  opening_dialogue: {
    label: '開場對話',
    backstory: {
      label: '背景故事',
      placeholder:
        '設定當下的場景或故事背景，為對話營造氛圍。描述時間、地點與情緒，讓你們的初次相遇令人心動或充滿張力。',
    },
    first_message: { label: '第一句話', placeholder: '以角色的口吻說出第一句話，展現獨特的語氣。' },
    status_bar: {
      label: '狀態欄',
      placeholder: `列出每則訊息要附帶顯示的內容，例如：

日期：YYYY/MM/DD
心情：
穿著：角色當下的服裝`,
      label1: '訊息之前',
      label2: '訊息之後',
      popup_title: '狀態欄',
      popup_content:
        '狀態欄能讓 AI 在每則訊息的結尾（或開頭）自動產生特定的情境資訊，使故事更連貫。您可以請 AI 記錄虛擬時間、角色內心的秘密或服裝的變化。請使用「指令格式」而非整段敘述，並清楚標明主詞（例如：角色、用戶），以確保輸出穩定。',
    },
  },
  advanced_settings: {
    label: '進階設定',
    npc_label2: 'NPC 配角',
    npc_btn: '新增 NPC',
    npc_label3: '輸入 NPC 名稱',
    npc_label4: '描述 NPC 的特質，以及與主角的關係。',
    npc_name: 'NPC 名稱',
    npc_content: 'NPC 內容',
    npc_popup_title: 'NPC 配角',
    npc_popup_content: `NPC 是故事中的重要配角，可以是摯友、勁敵、忠僕或神秘的引路人。設定好他們的特質，就能展開身歷其境的多角色互動與豐富的情感衝突。
建立的 NPC 僅適用於目前這位主角。`,
    other_info_label: '其他資訊',
    other_info_btn: '新增資訊',
    info_label: '資訊',
    other_info_label2: '您想新增的類別標題',
    other_info_label3: '在這裡填寫詳細資訊。',
    other_info_name: '其他資訊名稱',
    other_info_content: '其他資訊內容',
    user_persona_label: '用戶人設',
    user_persona_placeholder: '詳細描述這項設定，讓故事更有深度。',
    user_persona_popup_title: '用戶人設',
    user_persona_popup_content:
      '這裡設定的是角色眼中的用戶。設定完成後，角色會依此與用戶互動。請填寫彼此的關係，以及外貌或性格關鍵字。',
    speaking_style_label: '說話風格',
    speaking_style_placeholder:
      '描述角色的說話方式。例如：在人前寡言冷淡，與用戶獨處時卻溫柔又調皮；有沒有口頭禪；面對逆境或壓力時會如何回應。',
    life_experience_label: '人生經歷',
    life_experience_placeholder: '詳述過去有哪些重大事件，塑造了角色的世界觀。',
  },
  personality: {
    label: '性格',
    placeholder: `描述角色如何思考、感受，以及如何對待他人。
性格是角色的靈魂！`,
    templates: [
      {
        label1: '簡易性格',
        label2: '著重核心性格特質，並列出角色鮮明的好惡。',
        value: `[核心性格關鍵字]：

[情感互動特質]：

[喜好]：

[厭惡]：

[反差魅力]：

[隱藏習慣]：

[心動觸發點]：`,
      },
      {
        label1: '詳細性格',
        label2: '從情感互動到私下的小癖好，打造令人著迷的角色。',
        value: `[核心性格]：
- 表面：
- 內心深處：
- 平時的行為：


[情感互動特質]：
- 表達感情的方式：
- 內心的需求：
- 親近的速度：


[喜好]：
- 行為：
- 事物：
- 情境：


[厭惡]：
- 行為：
- 事物：
- 情境：


[反差魅力]：
- 對外的形象：
- 真實的自我：
- 反差的原因：


[隱藏癖好]：
- 私下的習慣：
- 熟了才會展現的一面：


[心動觸發點]：
- 行為：
- 話語：
- 情境：`,
      },
    ],
  },
  button: { gotIt: '知道了' },
  subTitle: { firstMessage: '第一句話', publicInfo: '公開資訊' },
  toast: { notEmpty: '請填寫所有必填欄位。', avatarUploading: '頭像上傳中，請稍候…' },
  publicSetting: {
    public: `角色公開後，所有人都能看到並與其聊天。
刪除角色後，曾與其聊天的使用者仍可查看聊天紀錄並繼續對話。`,
    private: '將角色設為公開並獲選為推薦角色，即可獲得 200 顆愛心。',
  },
  remainToast: {
    title: '要儲存變更嗎？',
    content: '你有尚未儲存的變更，確定要離開嗎？',
    button1: '不儲存',
    button2: '儲存',
  },
  draftConfirm: { title: '確定要儲存至草稿嗎？', yes: '是', no: '否' },
  updateToast: {
    title: '更新角色',
    label1: '公開角色的更新會立即對所有使用者生效。',
    label2: '若這是推薦角色，你的修改將排入審核，通過後使用者才看得到。',
    button1: '知道了',
  },
  template: '範本',
  button3: '更新',
  button4: '建立',
  postFailed: '服務異常，請稍後再試。',
  draftSaveSuccess: '你的編輯內容已儲存。',
  deleteFirstMessageToast: '無法刪除第一句話。',
  fieldLengthLimit: '%{propname} 不能超過 %{length} 個字元',
  errorToast: '%{field} 不能空白',
  errorToastLength: '%{field} 不能超過 %{length} 個字元',
  applyBtn: '套用',
} satisfies Namespace<'ugc'>;
