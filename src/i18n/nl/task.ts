/*
 * Supplies the Dutch wording for entering and sharing an invitation code, checked by type against
 * the 'task' namespace.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} must stay exactly as spelled, since the user's own code takes its place: with K7P2 the
 * message reads "Gebruik mijn uitnodigingscode K7P2". The share text sits in double quotes because
 * it contains single quotes around the page name.
 */
export default {
  enterInvitationCode: 'Voer Uitnodigingscode In',
  shareInvitationLang:
    "Kom ook naar Kivotalk! Gebruik mijn uitnodigingscode %{MYCODE} om te beginnen en voer deze in op de pagina 'Profiel Bewerken'. Samen wordt het nog leuker!",
} satisfies Namespace<'task'>;
