/*
 * German labels of the creator's home page; %{num1} in showCreator is the number of public
 * characters needed for a weekly report.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Creator Center',
  followers: 'Follower',
  characters: 'Charaktere',
  chat: 'Chats',
  showCreator:
    'Sobald mindestens %{num1} öffentliche Charaktere erstellt sind, gibt es ab dem nächsten Auswertungszeitraum einen Wochenbericht',
  overview: 'Übersicht',
  more: 'Mehr',
  create: 'Erstellen',
  draft: 'Entwürfe',
  community: 'Community',
} satisfies Namespace<'creatorCenter'>;
