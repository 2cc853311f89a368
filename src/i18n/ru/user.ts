/*
 * Holds the Russian texts of a creator's page, with the block dialog and the notice for a
 * permanently banned user.
 */
import type { Namespace } from '../texts';

/**
 * In block, button1 cancels and button2 confirms, so swapping the two texts would reverse what the
 * user agrees to.
 */
export default {
  pageTitle: { label: 'Создатель' },
  follower: { label: 'Подписчики' },
  tabs: [{ label: 'Персонажи', value: 'role-created' }],
  block: {
    label: 'Заблокировать',
    title: 'Заблокировать пользователя?',
    content:
      'Вы уверены, что хотите заблокировать этого пользователя? Вы больше не увидите созданный им контент.',
    button1: 'Отмена',
    button2: 'Да',
  },
  userBanned:
    'Этот пользователь навсегда заблокирован за создание персонажа, нарушающего правила сообщества.',
  showBtn: 'Показать',
  hideBtn: 'Скрыть',
} satisfies Namespace<'user'>;
