/*
 * Labels a creator dashboard in Russian; showCreator names, through %{num1}, how many public
 * characters are needed before weekly reports begin.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Центр создателей',
  followers: 'Подписчики',
  characters: 'Персонажи',
  chat: 'Чаты',
  showCreator:
    'Когда вы создадите не менее %{num1} публичных персонажей, со следующего отчетного периода начнет формироваться еженедельный отчет',
  overview: 'Обзор',
  more: 'Подробнее',
  create: 'Создать',
  draft: 'Черновик',
  community: 'Сообщество',
} satisfies Namespace<'creatorCenter'>;
