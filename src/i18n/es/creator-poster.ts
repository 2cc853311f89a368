/*
 * Supplies the Spanish text for a creator's weekly report: six metrics, the popups explaining
 * them, and the headings around them. Each metric pairs a translated label and desc with a key
 * that repeats its property name, so the key must stay untranslated. The popups describe
 * calculations that are done elsewhere; changing a formula or threshold there means rewording it
 * here.
 */
import type { Namespace } from '../texts';

/**
 * The growth formula divides by the sum of both weeks, not by last week alone, so growth from zero
 * still has a value. With 30 new this week and 10 last week it gives 2 × 20 ÷ 40 = 1, or 100%;
 * from 0 to 5 it gives 2, or 200%. Two empty weeks leave 0 ÷ 0, which the formula does not define.
 * In the top-three figures, 99 is shown as is, 100 and 999 both read "99+", and 1000 reads "999+".
 * overRate has no percent sign of its own, so rate must bring one, as in "85%".
 */
export default {
  chats: { label: 'Chats', key: 'chats', desc: 'Número de chats nuevos del personaje' },
  chars: { label: 'Personajes', key: 'chars', desc: 'Número de personajes nuevos creados' },
  views: {
    label: 'Vistas',
    key: 'views',
    desc: 'Número de nuevas apariciones del personaje en las distintas páginas',
  },
  users: {
    label: 'Usuarios',
    key: 'users',
    desc: 'Número de usuarios nuevos que empezaron a chatear con tus personajes',
  },
  follower: { label: 'Seguidores', key: 'follower', desc: 'Número de seguidores nuevos' },
  favorites: { label: 'Favoritos', key: 'favorites', desc: 'Número de favoritos nuevos recibidos' },
  overviewPopup: {
    title: 'Resumen',
    content1:
      'Esta página muestra el crecimiento y el ranking global de tus seis métricas principales durante la última semana.',
    label1: 'Definición de las métricas',
    content2: `1. Seguidores: los seguidores nuevos que has ganado.
2. Chats: los mensajes nuevos en los chats con tus personajes.
3. Personajes: los personajes nuevos que has creado.
4. Vistas: las veces que se mostraron tus personajes en todas las páginas.
5. Usuarios: los usuarios nuevos que empezaron a chatear con tus personajes. Cada usuario cuenta una vez.
6. Favoritos: las veces que tus personajes se agregaron a favoritos.`,
    label2: 'Gráfico de radar',
    content3: 'El gráfico se divide en cuatro niveles, de dentro hacia fuera: 0%, 50%, 75% y 99%.\n',
    content4: `1. El área rosa claro es el promedio de todos los usuarios.
2. Las marcas rosa oscuro indican tu posición. Cuanto más lejos del centro, mejor.`,
    label3: 'Cálculo de la tasa de crecimiento',
    content5: `El porcentaje de abajo muestra el crecimiento respecto a la semana pasada:
    2 × (Nuevos de esta semana − Nuevos de la semana pasada) ÷ (|Nuevos de esta semana| + |Nuevos de la semana pasada|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 Personajes',
    content1:
      'Esta sección muestra tus tres personajes con la mayor suma de chats y favoritos, y cuánto han crecido últimamente.',
    label1: 'Reglas del ranking',
    content2: `1. El ranking se basa en el total de chats y el total de favoritos.
2. La flecha junto a cada número indica cuánto subió o bajó en este periodo.`,
    label2: 'Cómo se muestran las cifras',
    content3: `1. Menos de 100: se muestra el número exacto.
2. 100 – 999: se muestra "99+".
3. 1000 o más: se muestra "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Personajes populares',
    content1: 'Esta sección muestra el más destacado de tus personajes nuevos.',
    label1: 'Requisitos',
    content2: 'Tu mejor personaje público creado en este periodo.',
    label2: 'Criterio del ranking',
    content3: 'Principalmente, el número de chats nuevos.',
    label3: 'Información mostrada',
    content4: `1. "Chats": el número de chats nuevos en este periodo.
2. "Top": la posición del personaje entre todos los personajes públicos nuevos. Cuanto menor sea el porcentaje, mejor.`,
  },
  weeklyReport: 'Informe semanal',
  overview: 'Resumen',
  average: 'Promedio',
  yourData: 'Tus datos',
  overRate: 'Superas al %{rate} de los usuarios',
  top3Characters: 'Top %{rankNum} Caracteres',
  trendingCharacters: 'Caracteres populares',
  notrending: 'Esta semana no hay ningún personaje popular.\nSigue creando!',
} satisfies Namespace<'creatorPoster'>;
