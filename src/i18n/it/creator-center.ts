/*
 * Italian labels for the creator dashboard; showCreator uses %{num1} for the public characters
 * needed before weekly reports start in the following period.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Centro creator',
  followers: 'Follower',
  characters: 'Personaggi',
  chat: 'Chat',
  showCreator:
    'Quando avrai creato almeno %{num1} personaggi pubblici, il report settimanale verrà generato a partire dal periodo di rilevazione successivo',
  overview: 'Panoramica',
  more: 'Altro',
  create: 'Crea',
  draft: 'Bozze',
  community: 'Community',
} satisfies Namespace<'creatorCenter'>;
