/*
 * Supplies the Russian texts for notifications, including the rewards for a recommended character
 * and for an approved post, each with its own wording before, after and inside the popup.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels start with a space and a dash because they continue a phrase: the reward goes
 * in front, and the text says it is now on the account. The line break inside each template
 * literal is part of the text.
 */
export default {
  pageTitle: { label: 'Уведомления' },
  empty: { label: 'Уведомлений пока нет' },
  tabs: [
    { label: 'все', value: 'All' },
    { label: 'избранное', value: 'Favorites' },
    { label: 'подписчики', value: 'Followers' },
    { label: 'система', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Поздравляем! Ваш персонаж попал в рекомендации!',
      after:
        'Большое спасибо за такого замечательного персонажа. Мы в восторге от его характера и обаяния и уверены, что другим пользователям он тоже понравится!',
      popup: {
        title: 'Награда получена',
        label: ` — теперь на вашем счете.
Спасибо за ваше творчество — ждем от вас новых замечательных персонажей!`,
      },
    },
    share_post: {
      before: 'Поздравляем! Ваша публикация одобрена!',
      after: '',
      popup: {
        title: 'Награда получена',
        label: ` — теперь на вашем счете.
Спасибо за ваше творчество — ждем от вас новых замечательных публикаций!`,
      },
    },
    name: 'Имя',
    reward: 'Награда',
    views: 'Просмотры',
    link: 'Ссылка',
    discord: { label1: 'Пообщайтесь с разработчиками Kivotalk', label2: 'Присоединяйтесь к нам в Discord' },
    btn: { claimed: 'Получено', claimReward: 'Получить награду', gotIt: 'Понятно' },
  },
  viewDetails: 'Подробнее',
} satisfies Namespace<'notification'>;
