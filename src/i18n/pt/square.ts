/*
 * Supplies the Portuguese text for the discovery and ranking views, covering feed tabs, ranking
 * filters and the rules behind the rankings. Tab lists pair a translated label with a fixed value,
 * and the two popups tell users when rankings refresh and how creators are ordered.
 */
import type { Namespace } from '../texts';

/**
 * Translate label but never value, since 'week_msg' or 'creator' identifies the selection. The
 * refresh times and the top 20 are fixed text, so they need editing here whenever the schedule or
 * list size changes. Times are given in Japan time: 11:00 there is 02:00 UTC. In rankRules.content
 * the blank lines and the leading spaces before points 2 to 5 belong to the string, so
 * re-indenting the source changes the text.
 */
export default {
  home_tabs3: [
    { label: '👣 Seguindo', value: 'following' },
    { label: '👍 Recomendado', value: 'recommend' },
    { label: '🔥 Popular', value: 'popular' },
  ],
  cate3: [
    { label: 'Geral', value: 'total_msg' },
    { label: 'Em Alta', value: 'week_msg' },
    { label: 'Seguidores', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Personagem', value: 'character' },
    { label: 'Criador', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Geral', value: 'all' },
      { label: 'Dia', value: 'day' },
      { label: 'Semana', value: 'week' },
      { label: 'Mês', value: 'month' },
    ],
  },
  empty: { label: 'O personagem que você procura não foi encontrado.', btnTxt: 'Criar Personagem' },
  popupBanner: {
    title: 'Cronograma de Atualização',
    label1: 'Geral: atualizado a cada 3 meses, no dia 1, às 11:00 (horário JST)',
    label2: 'Diário: atualizado todos os dias às 11:00 (horário JST)',
    label3: 'Semanal: atualizado toda segunda-feira às 11:00 (horário JST)',
    label4: 'Mensal: atualizado no dia 1 de cada mês às 11:00 (horário JST)',
  },
  rankRules: {
    title: 'Regras da Classificação de Criadores',
    content: `1. Há três classificações de criadores: Geral, Em Alta e Seguidores.

      2. Geral: atualizada todos os dias às 11:00 (horário de Tóquio). Lista os 20 melhores criadores pelo total de chats que seus personagens tinham antes da atualização.

      3. Em Alta: atualizada todos os dias às 11:00 (horário de Tóquio). Lista os 20 melhores criadores pelo crescimento do número de chats com seus personagens no último dia.

      4. Seguidores: atualizada todos os dias às 11:00 (horário de Tóquio). Lista os 20 melhores criadores pelo número de seguidores.

      5. Só contam os chats com personagens públicos.`,
  },
  nofollowData: 'Nada por aqui ainda. Siga mais criadores!',
  foryou: 'Para Você',
  chat: 'Chats',
  characters: 'Personagens',
  followers: 'Seguidores',
} satisfies Namespace<'square'>;
