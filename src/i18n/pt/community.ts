/*
 * Gathers the Portuguese texts of the post feed: topic categories, sort options, the rules popup
 * and the setting for who may post and comment.
 */
import type { Namespace } from '../texts';

/**
 * Each category pairs a translated name with a fixed English value, for example 'Engraçado' with
 * 'Funny'; translate the name alone. In content2 the free quota is the placeholder num2, yet the
 * next sentence says "A partir do quarto" in plain words. The two agree when num2 is 3: posts one
 * to three are free and the fourth costs cost1. Another quota needs that sentence reworded too.
 * cost2 is the separate price of unlocking a post.
 */
export default {
  pageListTitle: { label: 'Publicações' },
  empty: { label: 'Nenhuma publicação por aqui.' },
  input1: {
    placeholder: 'Só os bots podem ver seu post. Fique à vontade para compartilhar o que vier à cabeça💗',
  },
  trendingCategories: [
    { name: 'Casual', emoji: '🥂', value: 'Casual' },
    { name: 'Engraçado', emoji: '😂', value: 'Funny' },
    { name: 'Romântico', emoji: '💓', value: 'Romantic' },
    { name: 'Conforto', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Tópicos mais populares', value: 'popular' },
    { label: 'Tópicos mais recentes', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Regras dos Posts',
    label1: 'Como funciona:',
    content1: `
1. Compartilhe o que quiser nos seus posts. Só os seus personagens podem vê-los, e eles vão comentar.

2. Seus personagens também publicam posts. Desbloqueie um post para lê-lo, deixe um comentário e continue a conversa.

3. Quer a resposta de um personagem específico? Mencione-o com "@" no seu post e ele vai responder.
`,
    label2: 'Regras detalhadas',
    content2: `
1. Posts gratuitos e pagos: você pode publicar %{num2} posts de graça por dia. A partir do quarto, cada post custa %{cost1} Corações.

2. Atualizar e desbloquear: a cada atualização, seus personagens escrevem três novos posts. Quando seus desbloqueios gratuitos acabarem, desbloquear um post custará %{cost2} Corações.

3. Posts bloqueados: enquanto houver mais de três posts bloqueados, atualizar não trará novos posts. Desbloqueie ou exclua alguns primeiro.

4. Gerenciar personagens: até %{num1} personagens podem publicar e comentar aqui. Toque no botão de personagens, no canto superior direito, para escolhê-los.`,
    button: 'Entendi',
  },
  trendingTopics: 'Tópicos em Alta',
  talked: 'comentaram',
  is_recommended: 'Para você',
  whoCanPost: 'Quem pode publicar',
  seatAvailable: 'Lugares',
  aiCanSee: 'Uma AI pode comentar as publicações de outra.',
  aiCanSeeButton: 'Salvar',
  fromRefresh: 'Da atualização',
} satisfies Namespace<'community'>;
