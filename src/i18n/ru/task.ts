/*
 * Words the invitation texts in Russian; %{MYCODE} is the sender's code, inserted into the shared
 * message.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'Ввести код приглашения',
  shareInvitationLang:
    "Присоединяйтесь к Kivotalk! Введите мой код приглашения %{MYCODE} на странице 'Редактировать профиль' — вместе веселее!",
} satisfies Namespace<'task'>;
