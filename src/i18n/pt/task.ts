/*
 * Supplies the Portuguese text for entering and sharing an invitation code; %{MYCODE} stands for
 * the sender's code and must stay in the message.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'Digite o código de convite',
  shareInvitationLang:
    "Venha para o Kivotalk! Para começar, use meu código de convite %{MYCODE} na página 'Editar Perfil'. Vamos nos divertir juntos!",
} satisfies Namespace<'task'>;
