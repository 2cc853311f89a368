/*
 * Supplies the Korean wording for writing, unlocking, changing and deleting posts, and for their
 * replies. The confirmation popups store their action text under button2, while the welcome gift
 * uses button.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, %{num1} is the daily free allowance and %{num2} the position of the first paid
 * post, so num2 must be num1 plus one, such as 3 and 4. The community rules use %{num2} for the
 * allowance instead.
 */
export default {
  unlockPopup: {
    title: '게시물 잠금 해제',
    content: '이 게시물의 잠금을 해제하시겠습니까?',
    button2: '해제',
  },
  changePopup: { title: '게시물 변경', content: '이 게시물을 변경하시겠습니까?', button2: '변경' },
  deletePopup: { title: '게시물 삭제', content: '이 게시물을 삭제하시겠습니까?', button2: '삭제' },
  welcomeGiftPopup: {
    title: '환영 선물',
    content: '새 게시물의 잠금을 해제할 수 있는 무료 크레딧을 받으세요!',
    tips: '내일 또 받으세요',
    button: '계속',
  },
  postRulePopup: {
    title: '게시물 올리기',
    content: `
    계정마다 하루에 최대 %{num1}개의 게시물을 무료로 올릴 수 있습니다.

    %{num2}번째 게시물부터는 게시물마다 %{cost1}개의 하트가 필요합니다.
`,
    button2: '확인',
  },
  commentSorts: [
    { value: 'latest', label: '최신순' },
    { value: 'top', label: '인기순' },
  ],
  label1: '죄송합니다. 네트워크가 불안정한 것 같습니다.',
  label2: '다시 게시해 주세요.',
  pageTitle: '새 게시물',
  newPostTips: '새 게시물이 있습니다. 눌러서 새로고침하세요.',
  nonewPostTips: '새 게시물이 없습니다. 먼저 잠금을 해제하세요.',
  trendingTopic: '인기 주제',
  mentionedCharacters: '멘션한 캐릭터',
  createButton: '게시',
  free: '무료',
  replyTo: '답변 대상',
  viewReplies: '답변 보기',
  hideReplies: '답변 숨기기',
  totalReplies: '%{count} 답변',
  replyBtn: '답변',
  inputPlaceHolder: '여기를 눌러 한마디 남겨 보세요...',
  notShowAgain: '다시 보지 않기',
} satisfies Namespace<'createPost'>;
