/*
 * Gives the Korean wording of the profile form and of the results of entering a gift code.
 */
import type { Namespace } from '../texts';

/**
 * The gift code errors separate a code already used from one whose usage limit is reached, so the
 * caller must map each failure to its own text.
 */
export default {
  pageTitle: { label: '프로필' },
  avatar: { label: '아바타' },
  gender: { label: '어떻게 불러 드릴까요?' },
  submitButton: { label: '저장' },
  nickname: { label: '닉네임', placeholder: '당신의 이름' },
  introduction: { label: '소개', placeholder: '프로필에 표시되는 내용입니다.' },
  giftCode: {
    invalidCodeError: '유효하지 않은 코드입니다.',
    alreadyUsedError: '이미 사용된 코드입니다.',
    expiredError: '만료된 코드입니다.',
    limitError: '사용 한도에 도달한 코드입니다.',
    successToast: '코드가 적용되었습니다.',
  },
  fieldMaxLength: '%{field}는 %{length}자 이하여야 합니다.',
} satisfies Namespace<'editProfile'>;
