/*
 * Holds the Italian texts for entering and sharing an invitation code.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} marks where the code goes and must keep its exact spelling; the double quotes let the
 * sentence contain apostrophes.
 */
export default {
  enterInvitationCode: 'Inserisci il codice di invito',
  shareInvitationLang:
    "Vieni su Kivotalk! Per iniziare usa il mio codice d'invito %{MYCODE}, inseriscilo nella pagina 'Modifica profilo' e divertiamoci insieme!",
} satisfies Namespace<'task'>;
