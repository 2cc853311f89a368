/*
 * Spanish texts for a discovery page with character and creator rankings. Tabs and filters are
 * arrays or item lists whose label is shown in Spanish and whose value is a language-neutral key.
 * Two longer explanations, popupBanner and rankRules, describe when the rankings refresh and refer
 * to those filters by their visible names.
 */
import type { Namespace } from '../texts';

export default {
  home_tabs3: [
    { label: '👣 Siguiendo', value: 'following' },
    { label: '👍 Recomendado', value: 'recommend' },
    { label: '🔥 Popular', value: 'popular' },
  ],
  cate3: [
    { label: 'Todo', value: 'total_msg' },
    { label: 'Tendencias', value: 'week_msg' },
    { label: 'Seguidores', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Personaje', value: 'character' },
    { label: 'Creador', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Todos', value: 'all' },
      { label: 'Hoy', value: 'day' },
      { label: 'Semana', value: 'week' },
      { label: 'Mes', value: 'month' },
    ],
  },
  empty: { label: 'No encontramos el personaje que buscas.', btnTxt: 'Crear Uno' },
  popupBanner: {
    title: 'Programa de actualizaciones',
    label1: 'Todos: Se actualiza cada 3 meses, el día 1 a las 11:00 (hora JST)',
    label2: 'Hoy: Se actualiza todos los días a las 11:00 (hora JST)',
    label3: 'Semana: Se actualiza todos los lunes a las 11:00 (hora JST)',
    label4: 'Mes: Se actualiza el día 1 de cada mes a las 11:00 (hora JST)',
  },
  rankRules: {
    title: 'Reglas del ranking de creadores',
    content: `1. Hay tres rankings de creadores: Todo, Tendencias y Seguidores.

      2. Todo: se actualiza a diario a las 11:00 (hora de Tokio). Clasifica a los 20 mejores creadores según el total de chats que tenían sus personajes antes de la actualización.

      3. Tendencias: se actualiza a diario a las 11:00 (hora de Tokio). Clasifica a los 20 mejores creadores según cuánto creció el número de chats con sus personajes en el último día.

      4. Seguidores: se actualiza a diario a las 11:00 (hora de Tokio). Clasifica a los 20 mejores creadores según su número de seguidores.

      5. Solo cuentan los chats con personajes públicos.`,
  },
  nofollowData: 'No hay contenido todavía. Sigue a más creadores!',
  foryou: 'Para Ti',
  chat: 'Chats',
  characters: 'Personajes',
  followers: 'Seguidores',
} satisfies Namespace<'square'>;
