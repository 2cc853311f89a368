/*
 * Polish texts for entering and sharing an invitation code.
 */
import type { Namespace } from '../texts';

/**
 * The shared message quotes the title of the profile editing page, so the two must stay the same.
 */
export default {
  enterInvitationCode: 'Wprowadź Kod Zaproszenia',
  shareInvitationLang:
    "Dołącz do Kivotalk! Na start użyj mojego kodu zaproszenia %{MYCODE}. Wprowadź go na stronie 'Edytuj Profil', bawmy się razem!",
} satisfies Namespace<'task'>;
