/*
 * Supplies the Korean invitation texts, with `%{MYCODE}` standing for the sender's code.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: '초대 코드 입력',
  shareInvitationLang:
    "Kivotalk에 놀러 오세요! 제 초대 코드 %{MYCODE}를 '프로필 수정' 페이지에 입력하고 함께 즐겨 보세요!",
} satisfies Namespace<'task'>;
