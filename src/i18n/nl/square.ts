/*
 * Supplies the Dutch texts for the discovery page: feed tabs, ranking filters, and two popups
 * explaining how rankings are updated. Tabs and filters pair a translated label with a fixed
 * value, so 'total_msg' stays as it is whatever "Alles" becomes. cate1 wraps its list in items,
 * while cate3 and cate4 are arrays themselves.
 */
import type { Namespace } from '../texts';

/**
 * In rankRules.content the blank lines and the leading spaces before points 2 to 5 are part of the
 * string, so re-indenting the source alters the text. The 11:00 update time and the top 20 are
 * typed in, not tokens.
 */
export default {
  home_tabs3: [
    { label: '👣 Volgend', value: 'following' },
    { label: '👍 Aanbevolen', value: 'recommend' },
    { label: '🔥 Populair', value: 'popular' },
  ],
  cate3: [
    { label: 'Alles', value: 'total_msg' },
    { label: 'Trending', value: 'week_msg' },
    { label: 'Volgers', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Persoon', value: 'character' },
    { label: 'Maker', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Alle', value: 'all' },
      { label: 'Vandaag', value: 'day' },
      { label: 'Week', value: 'week' },
      { label: 'Maand', value: 'month' },
    ],
  },
  empty: { label: 'Het personage dat je zocht, is niet gevonden.', btnTxt: 'Maak Er Een' },
  popupBanner: {
    title: 'Updateschema',
    label1: 'Alles: Bijgewerkt elke 3 maanden op de 1e om 11:00 uur (JST-tijd)',
    label2: 'Dagelijks: Bijgewerkt elke dag om 11:00 uur (JST-tijd)',
    label3: 'Wekelijks: Bijgewerkt elke maandag om 11:00 uur (JST-tijd)',
    label4: 'Maandelijks: Bijgewerkt elke maand op de 1e om 11:00 uur (JST-tijd)',
  },
  rankRules: {
    title: 'Regels voor Creator-ranglijsten',
    content: `1. Er zijn drie Creator-ranglijsten: Alles, Trending en Volgers.

      2. Alles: dagelijks bijgewerkt om 11:00 uur (Tokio-tijd). Toont de top 20 creators op basis van het totale aantal chats met hun personages vóór de update.

      3. Trending: dagelijks bijgewerkt om 11:00 uur (Tokio-tijd). Toont de top 20 creators op basis van de groei van het aantal chats met hun personages in de afgelopen dag.

      4. Volgers: dagelijks bijgewerkt om 11:00 uur (Tokio-tijd). Toont de top 20 creators op basis van hun aantal volgers.

      5. Alleen chats met openbare personages tellen mee.`,
  },
  nofollowData: 'Hier staat nog niets. Volg meer makers!',
  foryou: 'Voor Jou',
  chat: 'Chats',
  characters: 'Personages',
  followers: 'Volgers',
} satisfies Namespace<'square'>;
