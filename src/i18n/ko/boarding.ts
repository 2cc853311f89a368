/*
 * Supplies the Korean wording of the first-run questions about gender, age and preferred
 * characters, plus the notification prompt and selection errors.
 */
import type { Namespace } from '../texts';

/**
 * The gender values are codes that do not follow the display order: male comes first with 2, then
 * female with 1 and other with 3. Use the value, not the list position. show leaves out the emoji
 * that label and display include.
 */
export default {
  gender: [
    { label: '👨 남성', value: 2, show: '남성', display: '👨 남성' },
    { label: '👩 여성', value: 1, show: '여성', display: '👩 여성' },
    { label: '🤖 기타', value: 3, show: '기타', display: '🤖 기타' },
  ],
  yourGender: '당신의 성별',
  yourAge: '당신의 나이',
  genderIntro:
    '미성년자에게 추천되는 콘텐츠와 미성년자의 활동은 엄격히 제한되며, NSFW 등 부적절한 콘텐츠는 모두 금지됩니다.',
  buttonContinue: '계속',
  buttonStart: '지금 시작',
  buttonSetting: '설정 열기',
  buttonSkip: '건너뛰기',
  charaterLove: 'Kivotalk에서 어떤 유형의 캐릭터를 만나고 싶으신가요?',
  label1: '알림 받기',
  label2: '봇의 메시지를 놓치지 않도록 설정에서 알림을 켜 주세요',
  label3: '보다 많은 캐릭터 탐색 ',
  label4: '당신이 관심있을 수도 있는',
  label5: '캐릭터',
  label10: '1~4가지 유형을 선택하세요.',
  toastError: '성별을 선택해 주세요',
  toastErrorInterestGender: '관심 있는 성별을 선택해 주세요',
  toastErrorInterestCharacter: '좋아하는 캐릭터 유형을 선택해 주세요',
  likes: '어떤 캐릭터 콘텐츠를 선호하시나요?',
  likesDescription:
    '여러 개를 선택할 수 있습니다. 관심 있는 성별의 캐릭터를 메인 페이지에서 추천해 드립니다.',
} satisfies Namespace<'boarding'>;
