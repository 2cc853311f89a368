/*
 * Spanish invitation texts; %{MYCODE} marks where the user's code goes and must stay spelled
 * exactly so.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'Ingresar Código de Invitación',
  shareInvitationLang:
    "¡Únete a Kivotalk! Para empezar, ingresa mi código de invitación %{MYCODE} en la página 'Editar Perfil'. ¡Vamos a divertirnos juntos!",
} satisfies Namespace<'task'>;
