/*
 * Words the invitation texts in Japanese; %{MYCODE} takes the user's invitation code.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: '招待コードを入力',
  shareInvitationLang:
    'Kivotalk を始めませんか？「プロフィール編集」ページで私の招待コード %{MYCODE} を入力して、一緒に楽しみましょう！',
} satisfies Namespace<'task'>;
