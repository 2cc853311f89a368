/*
 * Supplies the Korean texts for creating and editing a character, from basic settings and public
 * info through the opening dialogue to advanced settings and personality. Many fields pair a label
 * with a placeholder, and some add popup text that explains what to write. It also holds fill-in
 * templates, whose `value` is the text skeleton itself and not a key. The rest covers what can
 * happen on leaving or submitting: required or over-long fields, an upload in progress, saving as
 * a draft, and the effect of making a character public.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks and leading spaces inside the backtick strings are part of the text, so re-indenting
 * them changes the popups and the template skeletons. Each template list offers a short and a
 * detailed variant, with its name in `label1` and its description in `label2`. `errorToastLength`
 * needs both placeholders: with 이름 and 20 it reads "이름 항목은 20자를 초과할 수 없습니다". `fieldLengthLimit`
 * calls its field `%{propname}` instead of `%{field}`, so the two can't take the same arguments.
 * The figure 200 is written out in both `role_status_popup` and `publicSetting.private`.
 */
export default {
  pageEditTitle: { label: '캐릭터 수정' },
  pageCreateTitle: { label: '캐릭터 만들기' },
  basicSettings: {
    label: '기본 설정',
    name: { label: '이름', placeholder: '캐릭터 이름을 입력하세요' },
    avatar: {
      label: '아바타',
      popup_title: '아바타',
      popup_content: `
 아바타 이미지는 최대 9장까지 선택할 수 있으며, 그중 1장을 대표 이미지로 설정할 수 있습니다.
 순서대로 업로드해 주세요
 1:1 비율을 권장합니다
 업로드하는 이미지가 저작권을 침해하지 않는지 확인해 주세요.`,
    },
    gender: { label: '성별' },
    tag: { label: '태그', placeholder: '+ 태그 추가' },
    introduction: {
      label: '태그라인',
      placeholder: '캐릭터의 핵심 매력이나 설레는 순간을 담은 대표 문장을 적어 주세요.',
    },
    creator_note: {
      label: '크리에이터 노트',
      placeholder: '어디서 영감을 받았는지, 이 캐릭터에 어떤 AI 모델이 가장 잘 맞는지 알려 주세요.',
    },
    privacySetting: {
      label: '공개 범위',
      tabs: [
        { label: '공개', value: 'public' },
        { label: '비공개', value: 'private' },
      ],
    },
    role_status_popup: {
      title: '공개 설정',
      content: `공개로 설정한 캐릭터는 추천 캐릭터로 선정되어 200 메시지를 보상으로 받을 수 있습니다.
추천 캐릭터를 삭제하거나 수정하려면 이메일로 Kivotalk에 문의해 주세요.`,
    },
  },
  public_info: {
    label: '공개 정보',
    placeholder: '이 캐릭터가 누구인지 알 수 있도록 매력적인 소개를 적어 주세요.',
    templates: [
      {
        label1: '기본 프로필',
        label2: '간결한 정보와 태그로 플레이어가 캐릭터의 기본 정보를 한눈에 파악할 수 있습니다.',
        value: `[키]:
[직업/신분]:
[별자리]:
[외모 특징]:
[MBTI]:
[생일]:
[캐릭터 세계관 소개]:
[사용자와의 관계]:`,
      },
      {
        label1: '상세 프로필',
        label2: '기본 정보부터 유대 관계까지, 캐릭터의 입체적인 내면을 빠짐없이 만들어 보세요.',
        value: `[나이]:
- 실제 나이 또는 연령대:
- 인생의 단계:

[직업/신분]:
- 현재 역할:
- 그 역할에 대한 자신의 생각:

[키]:
- 수치:
- 풍기는 인상:

[별자리]:
- 해당 별자리:
- 별자리에서 따온 특징:

[외모 특징]:
- 전체적인 모습:
- 첫인상:
- 눈에 띄는 특징:

[MBTI]:
- 유형:
- 대화 방식:

[생일]:
- 날짜:
- 특별한 의미:

[캐릭터 세계관 소개]:
- 세계 또는 시대:
- 일상 환경:
- 생활 방식:
- 주변 인물:

[사용자와의 관계]:
- 현재 관계:
- 함께 지내는 방식:`,
      },
    ],
  },
  opening_dialogue: {
    label: '오프닝 대화',
    backstory: {
      label: '배경 설정',
      placeholder: '첫 만남에 설렘이나 긴장감을 더할 시간, 장소, 감정을 묘사해 주세요.',
    },
    first_message: { label: '첫 메시지', placeholder: '캐릭터만의 말투가 드러나는 첫 대사를 적어 주세요.' },
    status_bar: {
      label: '상태',
      placeholder: `상태에는 메시지마다 함께 보여 줄 정보가 표시됩니다.
아래와 같이 간결한 명령 형식으로 작성해 주세요.
날짜: YYYY/MM/DD
내면 생각: 캐릭터가 하고 있는 생각
복장: 캐릭터가 입고 있는 옷`,
      label1: '메시지 앞',
      label2: '메시지 뒤',
      popup_title: '상태',
      popup_content: `상태 표시줄을 사용하면 AI가 각 메시지의 끝(또는 시작)에 상황 정보를 자동으로 생성하여 이야기가 더 자연스럽게 이어집니다.
가상의 시간, 캐릭터가 숨긴 속마음, 달라지는 복장 등을 AI가 기록하도록 요청할 수 있습니다.
안정적인 출력을 위해 긴 문단 대신 '명령 형식'을 사용하고 주체(예: 캐릭터, 사용자)를 분명히 밝혀 주세요.`,
    },
  },
  advanced_settings: {
    label: '고급 설정',
    npc_label2: '조연 NPC',
    npc_btn: '새 NPC',
    npc_label3: 'NPC 이름을 입력하세요',
    npc_label4: 'NPC와 주인공의 관계, NPC의 특징을 설명해 주세요.',
    npc_name: 'NPC 이름',
    npc_content: 'NPC 내용',
    npc_popup_title: '조연 NPC',
    npc_popup_content:
      'NPC는 이야기의 중요한 조연입니다. 단짝 친구, 라이벌, 충직한 하인, 신비로운 안내자 등으로 설정할 수 있습니다. 특징을 정해 두면 여러 인물이 얽히는 몰입감 있는 전개와 풍부한 감정적 갈등이 생겨납니다.',
    other_info_label: '기타 정보',
    other_info_btn: '새 정보',
    info_label: '정보',
    other_info_label2: '추가할 항목의 제목',
    other_info_label3: '여기에 자세한 내용을 입력해 주세요.',
    other_info_name: '기타 정보 이름',
    other_info_content: '기타 정보 내용',
    user_persona_label: '사용자 페르소나',
    user_persona_placeholder: '캐릭터의 시점에서 바라본 사용자 설정을 입력해 주세요.',
    user_persona_popup_title: '사용자 페르소나',
    user_persona_popup_content: `
 캐릭터의 시점에서 사용자가 어떤 사람인지 정의합니다.
 설정해 두면 캐릭터가 그에 맞게 사용자를 대합니다.
 관계, 외모, 성격 키워드를 여기에 입력해 주세요.`,
    speaking_style_label: '말투',
    speaking_style_placeholder:
      '캐릭터가 평소에 어떻게 말하는지, 역경이나 압박 속에서는 어떻게 반응하는지 설명해 주세요. 예: 남들 앞에서는 짧고 차갑게, 사용자와 단둘이 있을 때는 다정하고 장난스럽게 말합니다.',
    life_experience_label: '인생 경험',
    life_experience_placeholder: '캐릭터의 가치관을 형성한 과거의 주요 사건을 자세히 적어 주세요.',
  },
  personality: {
    label: '성격',
    placeholder: `캐릭터가 어떻게 생각하고 느끼며 다른 사람을 대하는지 설명해 주세요.
성격은 캐릭터의 영혼입니다!`,
    templates: [
      {
        label1: '간단한 성격',
        label2: '핵심 성격을 중심으로 캐릭터가 좋아하는 것과 싫어하는 것을 뚜렷하게 정리합니다.',
        value: `[핵심 성격 키워드]:

[감정 교류 특징]:

[좋아하는 것]:

[싫어하는 것]:

[반전 매력]:

[숨겨진 습관]:

[설렘 포인트]:`,
      },
      {
        label1: '상세한 성격',
        label2: '감정 교류부터 남모를 버릇까지, 매력적인 캐릭터를 완성합니다.',
        value: `[핵심 성격]:
- 겉모습:
- 속마음:
- 평소 행동:

[감정 교류 특징]:
- 감정을 표현하는 방식:
- 마음속으로 바라는 것:
- 가까워지는 속도:

[좋아하는 것]:
- 행동:
- 사물:
- 상황:

[싫어하는 것]:
- 행동:
- 사물:
- 상황:

[반전 매력]:
- 겉으로 보이는 이미지:
- 진짜 모습:
- 반전의 이유:

[숨겨진 버릇]:
- 혼자 있을 때의 습관:
- 친해져야 보이는 모습:

[설렘 포인트]:
- 행동:
- 말:
- 상황:`,
      },
    ],
  },
  button: { gotIt: '확인' },
  subTitle: { firstMessage: '첫 메시지', publicInfo: '공개 정보' },
  toast: {
    notEmpty: '필수 항목을 모두 입력해 주세요.',
    avatarUploading: '아바타를 업로드하고 있습니다. 잠시만 기다려 주세요...',
  },
  publicSetting: {
    public: `캐릭터를 '공개'로 설정하면 모든 사용자에게 표시되며 누구나 채팅할 수 있습니다.
캐릭터를 삭제한 후에도 이미 채팅한 사용자는 채팅 기록을 보고 대화를 이어갈 수 있습니다.`,
    private: '캐릭터를 공개로 설정하고 추천 캐릭터로 선정되면 하트 200개를 받을 수 있습니다.',
  },
  remainToast: {
    title: '변경 사항을 저장하시겠습니까?',
    content: '저장하지 않은 변경 사항이 있습니다. 정말 나가시겠습니까?',
    button1: '저장 안 함',
    button2: '저장',
  },
  draftConfirm: { title: '초안으로 저장하시겠습니까?', yes: '예', no: '아니요' },
  updateToast: {
    title: '캐릭터 수정',
    label1: '공개 캐릭터를 수정하면 모든 사용자에게 즉시 적용됩니다.',
    label2: '추천 캐릭터의 경우 변경 사항이 심사를 거쳐 승인된 후에만 사용자에게 표시됩니다.',
    button1: '확인',
  },
  template: '템플릿',
  button3: '수정',
  button4: '만들기',
  postFailed: '서비스 오류가 발생했습니다. 잠시 후 다시 시도해 주세요.',
  draftSaveSuccess: '편집한 내용이 저장되었습니다.',
  deleteFirstMessageToast: '첫 메시지는 삭제할 수 없습니다.',
  fieldLengthLimit: ' %{propname}은(는) %{length}자를 초과할 수 없습니다',
  errorToast: '%{field} 항목은 비워 둘 수 없습니다',
  errorToastLength: '%{field} 항목은 %{length}자를 초과할 수 없습니다',
  applyBtn: '적용',
} satisfies Namespace<'ugc'>;
