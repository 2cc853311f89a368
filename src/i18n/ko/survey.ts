/*
 * Supplies the Korean texts of the feedback form, including its category tabs and the attachment
 * field.
 */
import type { Namespace } from '../texts';

/**
 * `tabs` holds the yes and no that answer `feedback.label`, which asks whether a reply is needed,
 * while `tab2s` holds the kinds of feedback.
 */
export default {
  pageTitle: { label: '피드백' },
  info: { label: '연락처' },
  submitButton: { label: '제출' },
  attachment: { label: '첨부 파일' },
  reason: {
    label: '저희에게 하고 싶은 말씀이 있나요?',
    placeholder: '여기에 피드백을 입력해 주세요. 보내 주신 의견은 저희에게 큰 힘이 됩니다! 🌟',
  },
  feedback: {
    label: 'Kivotalk의 답변이 필요하신가요?',
    placeholder: '어떻게 연락드리면 될까요? (디스코드/이메일/기타)',
  },
  tabs: [
    { label: '예', value: 'yes' },
    { label: '아니요', value: 'no' },
  ],
  tab2s: [
    { label: '🐛버그', value: 'bugs' },
    { label: '🙋제안', value: 'suggestion' },
    { label: '기타', value: 'others' },
    { label: '구독', value: 'subscription' },
  ],
  errorToast1: '필수 항목을 모두 입력해 주세요.',
} satisfies Namespace<'survey'>;
