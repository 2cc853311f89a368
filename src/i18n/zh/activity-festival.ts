/*
 * Traditional Chinese text for the Valentine interview event: its rules, how to unlock an
 * interview, and the captions around one.
 */
import type { Namespace } from '../texts';

/**
 * The interview captions end in a full-width colon because a value follows them, so
 * interviewInterviewee and interviewee are not interchangeable. The event period is literal text
 * inside rules.content.
 */
export default {
  rules: {
    title: '情人節特別活動',
    content: `十個問題，句句真心——您最喜愛的角色，會在情人節採訪中說些什麼呢？

1. 活動期間：02.13 – 02.25。活動期間內，每位用戶可免費查看 1 位角色的採訪。
2. 看過的採訪會自動儲存，選擇同一位角色即可重溫。
3. 活動結束後將無法解鎖新的採訪，但仍可查看已解鎖的採訪。`,
    button: '知道了',
  },
  pageTitle: '情人節街頭採訪',
  interviewee: '受訪者',
  view: '查看',
  activityActive: '與至少 1 位公開角色聊天，即可查看該角色的採訪。',
  activityEnd: '本次活動已結束，敬請期待下一場活動！',
  interviewTime: '採訪時間：',
  interviewLocation: '採訪地點：',
  interviewInterviewee: '受訪者：',
  selectCharacter: '選擇角色',
  confirmBtn: '確認',
  afterword: '後記',
} satisfies Namespace<'activityFestival'>;
