/*
 * Provides the Portuguese texts of a creator's weekly report: six metrics, their radar chart, the
 * top characters and the trending newcomer. Each metric entry repeats its property name in key,
 * next to a translated label and description. The popups explain how the figures are calculated
 * and shown, so their wording has to follow any change to those rules.
 */
import type { Namespace } from '../texts';

/**
 * The growth formula in content5 divides by the sum of both weeks, not by last week alone. Going
 * from 80 to 120 gives 2 × 40 ÷ 200, or 40%, and going back gives -40%. A rise from 0 to 5 gives
 * 200%, the upper limit for counts; two zero weeks leave 0 ÷ 0, for which the text names no
 * result. Shortened counts work by band: 99 is shown exactly, 250 as "99+" and 1000 as "999+".
 * Percentages read in opposite directions: a higher rate in overRate is better, a lower Top figure
 * is better.
 */
export default {
  chats: { label: 'Chats', key: 'chats', desc: 'Número de novos chats do personagem' },
  chars: { label: 'Personagens', key: 'chars', desc: 'Número de novos personagens criados' },
  views: {
    label: 'Visualizações',
    key: 'views',
    desc: 'Número de novas exibições do personagem nas diversas páginas',
  },
  users: {
    label: 'Usuários',
    key: 'users',
    desc: 'Número de novos usuários que começaram a conversar com seus personagens',
  },
  follower: { label: 'Seguidores', key: 'follower', desc: 'Número de novos seguidores' },
  favorites: { label: 'Favoritos', key: 'favorites', desc: 'Número de novos favoritos recebidos' },
  overviewPopup: {
    title: 'Visão Geral',
    content1:
      'Esta página mostra o crescimento e a classificação global das suas seis métricas principais na última semana.',
    label1: 'Definição das métricas',
    content2: `1. Seguidores: novos seguidores que você ganhou.
2. Chats: novas mensagens nos chats com seus personagens.
3. Personagens: novos personagens que você criou.
4. Visualizações: quantas vezes seus personagens foram exibidos em todas as páginas.
5. Usuários: novos usuários que começaram a conversar com seus personagens. Cada usuário conta uma vez.
6. Favoritos: quantas vezes seus personagens foram adicionados aos favoritos.`,
    label2: 'Gráfico de radar',
    content3: 'O gráfico é dividido em quatro níveis, de dentro para fora: 0%, 50%, 75% e 99%.\n',
    content4: `1. A área rosa-clara é a média de todos os usuários.
2. As marcas em rosa-escuro são a sua posição. Quanto mais longe do centro, melhor.`,
    label3: 'Cálculo da taxa de crescimento',
    content5: `A porcentagem abaixo mostra o crescimento em relação à semana passada:
    2 × (Novos desta semana − Novos da semana passada) ÷ (|Novos desta semana| + |Novos da semana passada|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 Personagens',
    content1:
      'Esta seção mostra seus três personagens com a maior soma de chats e favoritos, e quanto eles cresceram recentemente.',
    label1: 'Regras de classificação',
    content2: `1. A classificação se baseia no total de chats e no total de favoritos.
2. A seta ao lado de um número mostra quanto ele subiu ou caiu neste período.`,
    label2: 'Exibição dos números',
    content3: `1. Menos de 100: aparece o número exato.
2. 100 – 999: aparece "99+".
3. 1000 ou mais: aparece "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Personagens em Alta',
    content1: 'Esta seção mostra seu estreante de maior destaque.',
    label1: 'Quem concorre',
    content2: 'Seu melhor personagem público criado neste período.',
    label2: 'Critério de classificação',
    content3: 'Principalmente o número de novos chats.',
    label3: 'Informações exibidas',
    content4: `1. Chats: o número de novos chats neste período.
2. Top: a posição do personagem entre todos os novos personagens públicos. Quanto menor a porcentagem, melhor.`,
  },
  weeklyReport: 'Relatório Semanal',
  overview: 'Visão Geral',
  average: 'Média',
  yourData: 'Seus dados',
  overRate: 'Supera %{rate} dos usuários',
  top3Characters: 'Top %{rankNum} Personagens',
  trendingCharacters: 'Personagens em Alta',
  notrending: 'Nenhum personagem em alta nesta semana.\nContinue criando!',
} satisfies Namespace<'creatorPoster'>;
