/*
 * Provides the Italian texts for the discovery page: feed tabs, character and creator rankings,
 * their periods and the popups that explain them. The tab arrays pair a translated label with a
 * fixed value, and popupBanner describes the update times of the same four periods that
 * cate1.items offers.
 */
import type { Namespace } from '../texts';

/**
 * "Tutti" has two schedules: popupBanner says every 3 months, while rankRules says daily for the
 * creator ranking. Times are typed as Japan time, so 11:00 is 02:00 UTC. In rankRules.content the
 * blank lines and leading spaces belong to the string, so reformatting the code changes the text.
 */
export default {
  home_tabs3: [
    { label: '👣 Seguendo', value: 'following' },
    { label: '👍 Consigliato', value: 'recommend' },
    { label: '🔥 Popolare', value: 'popular' },
  ],
  cate3: [
    { label: 'Tutti', value: 'total_msg' },
    { label: 'Di tendenza', value: 'week_msg' },
    { label: 'Follower', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Personaggio', value: 'character' },
    { label: 'Creatore', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Tutti', value: 'all' },
      { label: 'Oggi', value: 'day' },
      { label: 'Settimana', value: 'week' },
      { label: 'Mese', value: 'month' },
    ],
  },
  empty: { label: 'Non abbiamo trovato il personaggio che cercavi.', btnTxt: 'Creane uno' },
  popupBanner: {
    title: 'Orari di aggiornamento',
    label1: 'Tutti: Aggiornato ogni 3 mesi il 1° alle 11:00 (ora JST)',
    label2: 'Oggi: Aggiornato ogni giorno alle 11:00 (ora JST)',
    label3: 'Settimana: Aggiornato ogni lunedì alle 11:00 (ora JST)',
    label4: 'Mese: Aggiornato il 1° di ogni mese alle 11:00 (ora JST)',
  },
  rankRules: {
    title: 'Regole della classifica dei creator',
    content: `1. Le classifiche dei creator sono tre: Tutti, Di tendenza e Follower.

      2. Tutti: si aggiorna ogni giorno alle 11:00 (ora di Tokyo). Elenca i primi 20 creator per numero totale di chat dei loro personaggi prima dell’orario di aggiornamento.

      3. Di tendenza: si aggiorna ogni giorno alle 11:00 (ora di Tokyo). Elenca i primi 20 creator per crescita delle chat con i loro personaggi nell’ultimo giorno.

      4. Follower: si aggiorna ogni giorno alle 11:00 (ora di Tokyo). Elenca i primi 20 creator per numero di follower.

      5. Contano solo le chat con personaggi pubblici.`,
  },
  nofollowData: 'Ancora nessun contenuto. Segui altri creatori!',
  foryou: 'Per Te',
  chat: 'Chat',
  characters: 'Personaggi',
  followers: 'Follower',
} satisfies Namespace<'square'>;
