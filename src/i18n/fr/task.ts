/*
 * French text for entering an invitation code and for the message that passes one on.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} is the slot for the sender's code; keep its spelling and capitals, or the substitution
 * finds no match.
 */
export default {
  enterInvitationCode: "Saisir un code d'invitation",
  shareInvitationLang:
    "Rejoignez-moi sur Kivotalk ! Pour commencer, saisissez mon code d'invitation %{MYCODE} sur la page « Modifier le profil », et amusons-nous ensemble !",
} satisfies Namespace<'task'>;
