/*
 * Supplies the Polish texts for the notification list, its filter tabs and the rewards a user can
 * claim from it. Two reward cases, a recommended character and an approved shared post, have the
 * same shape: text before, text after and a popup once the reward is collected.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels begin with a space and lack a subject, because they continue a sentence whose
 * start, what was added, comes before them; trimming the space would join the words. The tab
 * values are capitalised English keys, so keep their exact case when editing labels.
 */
export default {
  pageTitle: { label: 'Powiadomienia' },
  empty: { label: 'Brak powiadomień' },
  tabs: [
    { label: 'Wszystkie', value: 'All' },
    { label: 'Ulubione', value: 'Favorites' },
    { label: 'Obserwujący', value: 'Followers' },
    { label: 'System', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Gratulacje! Twoja postać trafiła do polecanych!',
      after:
        'Bardzo dziękujemy za stworzenie tak wspaniałej postaci. Uwielbiamy jej osobowość i klimat, a inni użytkownicy na pewno też ją pokochają!',
      popup: {
        title: 'Nagroda odebrana',
        label: ` dodano do Twojego konta.
Dziękujemy za Twoją kreatywność — liczymy na kolejne niesamowite postacie!`,
      },
    },
    share_post: {
      before: 'Gratulacje! Twój zgłoszony post został zatwierdzony!',
      after: '',
      popup: {
        title: 'Nagroda odebrana',
        label: ` dodano do Twojego konta.
Dziękujemy za Twoją kreatywność — liczymy na kolejne niesamowite posty!`,
      },
    },
    name: 'Imię',
    reward: 'Nagroda',
    views: 'Wyświetlenia',
    link: 'Link',
    discord: { label1: 'Porozmawiaj z zespołem Kivotalk', label2: 'Dołącz do naszego Discorda' },
    btn: { claimed: 'Odebrano', claimReward: 'Odbierz nagrodę', gotIt: 'Rozumiem' },
  },
  viewDetails: 'Zobacz szczegóły',
} satisfies Namespace<'notification'>;
