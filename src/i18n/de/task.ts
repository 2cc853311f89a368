/*
 * Provides the German invitation texts; %{MYCODE} marks where the sender's own code goes.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'Einladungscode eingeben',
  shareInvitationLang:
    'Kommen Sie zu Kivotalk! Geben Sie zum Start meinen Einladungscode %{MYCODE} auf der Seite „Profil bearbeiten“ ein, und wir haben gemeinsam Spaß!',
} satisfies Namespace<'task'>;
