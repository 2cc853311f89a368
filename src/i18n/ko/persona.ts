/*
 * Supplies the Korean texts for creating and editing the personas under which the user chats.
 */
import type { Namespace } from '../texts';

/**
 * The submit labels aren't interchangeable: 완료 finishes, 만들기 creates and 수정 modifies.
 * `prompt.placeholder` promises that nobody but the user sees what is written there.
 */
export default {
  pageTitle: { label: '내 페르소나' },
  createTitle: { label: '페르소나 만들기' },
  editTitle: { label: '페르소나 편집' },
  deleteButton: { label: '삭제' },
  editButton: { label: '편집' },
  submitButton1: { label: '완료' },
  submitButton2: { label: '만들기' },
  submitButton3: { label: '수정' },
  name: { label: '당신의 이름' },
  gender: { label: '성별' },
  avatar: { label: '페르소나 아바타' },
  default: { label: '기본' },
  prompt: {
    label: '내 소개',
    placeholder:
      '캐릭터가 당신에 대해 알았으면 하는 내용(나이, 외모 등)을 적어 주세요. 이 내용은 당신만 볼 수 있습니다.',
    age: '나이',
    appearance: '외모',
    personality: '성격',
  },
  setDefault: '모든 채팅에서 기본으로 사용',
} satisfies Namespace<'persona'>;
