/*
 * Supplies the Korean texts for a character's memories: the list with its filter and row menu, the
 * form, and the prompts around buying, leaving and deleting. Labels are translated, while the
 * `value` beside a filter or menu label stays a fixed key such as `important`.
 */
import type { Namespace } from '../texts';

/**
 * `%{MYCODE}` is a placeholder whose meaning changes with the entry: a character's name in
 * `deleteToast`, a price in messages in `popupConfigB.label3`, a length in `formFieldLength`. The
 * numbers in `popupConfigB.options` go with `label2`, which ties the number of memories to
 * affection, so the friend level reads as 6 and the couple level as 15.
 */
export default {
  pageTitle: { label: '기억' },
  empty: { label: '캐릭터에게 아직 기억이 없습니다.\n+를 눌러 추가하거나 채팅을 시작해 보세요.' },
  options: [
    { label: '모두', value: 'all' },
    { label: '중요', value: 'important' },
  ],
  popover: [
    { label: '편집', value: 'edit' },
    { label: '삭제', value: 'delete' },
  ],
  buyMemoryToast: {
    label: '새 기억 슬롯을 구매하시겠습니까? 이 기억은 %{MYCODE}에게만 사용할 수 있습니다.',
    button: '예',
  },
  remainToast: {
    label1: '방금 편집한 기억이 저장되지 않습니다. 나가시겠습니까?',
    button1: '예',
    button2: '취소',
  },
  deleteToast: { label: '%{MYCODE}의 기억이 삭제됩니다. 삭제하시겠습니까?', button1: '예', button2: '취소' },
  popupConfigB: {
    title: '기억',
    label1: '1. 기억은 채팅을 통해 만들어집니다. 직접 편집하거나 새로 추가할 수도 있습니다.',
    label2: '2. 기억의 개수는 캐릭터와의 호감도에 따라 달라집니다:',
    label3: '3. %{MYCODE} 메시지로 새 기억을 구매할 수 있습니다.',
    button: '확인',
    options: [
      { label: '🙂 알고 있음', value: 3 },
      { label: '🧑‍🤝‍🧑 친구', value: 6 },
      { label: '💓 짝사랑', value: 9 },
      { label: '🌹 연인', value: 12 },
      { label: '💍 커플', value: 15 },
    ],
  },
  popupConfigA: {
    title: '기억',
    label1: '1. 기억은 채팅을 통해 만들어집니다. 직접 편집하거나 새로 추가할 수도 있습니다.',
    label2:
      '2. 캐릭터마다 기억 %{memSlot}개가 무료로 제공됩니다. %{memoryCost} 메시지로 새 기억을 구매할 수 있습니다.',
    button: '확인',
  },
  addToImportant: '중요 표시',
  removeFromImportant: '중요 표시 해제',
  inputPlaceHolder:
    '%{MYCODE}의 기억에 남기고 싶은 내용을 자유롭게 추가하세요. 너무 자세하고 복잡한 내용은 %{MYCODE}의 이해를 방해할 수 있습니다.',
  createTitle: '기억 만들기',
  editTitle: '기억 편집',
  formButton: '완료',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    '기억이 가득 차서 새로운 기억이 기록되지 않습니다. 기존 기억을 편집하거나 새 기억을 구매해 주세요.',
  remainingMemory: '기억',
} satisfies Namespace<'memory'>;
