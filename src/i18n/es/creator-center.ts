/*
 * Supplies the Spanish captions for the creators' hub; showCreator takes its threshold through
 * %{num1}, so the required number of public characters is set elsewhere.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Centro de creadores',
  followers: 'Seguidores',
  characters: 'Personajes',
  chat: 'Chats',
  showCreator:
    'Cuando hayas creado al menos %{num1} personajes públicos, el informe semanal se generará a partir del siguiente periodo estadístico',
  overview: 'Resumen',
  more: 'Más',
  create: 'Crear',
  draft: 'Borradores',
  community: 'Comunidad',
} satisfies Namespace<'creatorCenter'>;
