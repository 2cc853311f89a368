/*
 * Supplies the Portuguese text for the notification list and for the rewards that can be claimed
 * from it. Each reward kind pairs the notice text with the popup shown for a claimed reward.
 */
import type { Namespace } from '../texts';

/**
 * Tab values such as 'All' and 'System' are identifiers and stay in English, capital letter
 * included. The popup labels begin with a space because they continue a sentence whose start, such
 * as an amount, is placed before them; trimming it would join the two words. Their line break is
 * part of the template literal.
 */
export default {
  pageTitle: { label: 'Notificações' },
  empty: { label: 'Nenhuma notificação por aqui' },
  tabs: [
    { label: 'Todas', value: 'All' },
    { label: 'Favoritos', value: 'Favorites' },
    { label: 'Seguidores', value: 'Followers' },
    { label: 'Sistema', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Parabéns! Seu personagem foi selecionado como Recomendado!',
      after:
        'Agradecemos muito por criar um personagem tão incrível. Adoramos a personalidade e a vibe dele, e temos certeza de que os outros usuários também vão adorar!',
      popup: {
        title: 'Recompensa Resgatada',
        label: ` foram adicionados à sua conta.
Agradecemos sua criatividade — esperamos que você continue criando personagens cada vez mais incríveis!`,
      },
    },
    share_post: {
      before: 'Parabéns! O post que você enviou foi aprovado!',
      after: '',
      popup: {
        title: 'Recompensa Resgatada',
        label: ` foram adicionados à sua conta.
Agradecemos sua criatividade — esperamos que você continue criando posts cada vez mais incríveis!`,
      },
    },
    name: 'Nome',
    reward: 'Recompensa',
    views: 'Visualizações',
    link: 'Link',
    discord: { label1: 'Converse com os desenvolvedores do Kivotalk', label2: 'Entre no nosso Discord' },
    btn: { claimed: 'Resgatada', claimReward: 'Resgatar Recompensa', gotIt: 'Entendi' },
  },
  viewDetails: 'Ver Detalhes',
} satisfies Namespace<'notification'>;
