/*
 * Supplies the Dutch texts of the creator centre; `%{num1}` is the number of public characters
 * needed before weekly reports start.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Makerscentrum',
  followers: 'Volgers',
  characters: 'Personages',
  chat: 'Chats',
  showCreator:
    'Zodra je minstens %{num1} openbare personages hebt gemaakt, krijg je vanaf de volgende meetperiode een wekelijks rapport',
  overview: 'Overzicht',
  more: 'Meer',
  create: 'Maken',
  draft: 'Concept',
  community: 'Gemeenschap',
} satisfies Namespace<'creatorCenter'>;
