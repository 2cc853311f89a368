/*
 * Holds the Italian texts for the notifications page, its category tabs and the rewards that can
 * be claimed from it. Under reward, recommend_character and share_post have the same shape, with
 * text before and after and a popup, so both can be displayed in the same way.
 */
import type { Namespace } from '../texts';

/**
 * Each popup.label starts with a space because it is the tail of a sentence: placed after "20
 * cuori" it reads "20 cuori sono stati aggiunti al tuo account." The tab values are capitalised
 * identifiers such as 'All' and stay in English.
 */
export default {
  pageTitle: { label: 'Notifiche' },
  empty: { label: "Qui non c'è nessuna notifica" },
  tabs: [
    { label: 'Tutti', value: 'All' },
    { label: 'Preferiti', value: 'Favorites' },
    { label: 'Seguaci', value: 'Followers' },
    { label: 'Sistema', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Congratulazioni! Il tuo personaggio è stato scelto tra i Raccomandati!',
      after:
        'Grazie di cuore per aver creato un personaggio così fantastico. Adoriamo la sua personalità e il suo stile, e siamo certi che conquisterà anche gli altri utenti!',
      popup: {
        title: 'Ricompensa riscossa',
        label: ` sono stati aggiunti al tuo account.
Grazie per la tua creatività: speriamo che continuerai a creare personaggi sempre più straordinari!`,
      },
    },
    share_post: {
      before: 'Congratulazioni! Il post che hai inviato è stato approvato!',
      after: '',
      popup: {
        title: 'Ricompensa riscossa',
        label: ` sono stati aggiunti al tuo account.
Grazie per la tua creatività: speriamo che continuerai a creare post sempre più straordinari!`,
      },
    },
    name: 'Nome',
    reward: 'Ricompensa',
    views: 'Visualizzazioni',
    link: 'Link',
    discord: { label1: 'Chatta con gli sviluppatori di Kivotalk', label2: 'Unisciti al nostro Discord' },
    btn: { claimed: 'Riscossa', claimReward: 'Riscatta ricompensa', gotIt: 'Ho capito' },
  },
  viewDetails: 'Vedi dettagli',
} satisfies Namespace<'notification'>;
