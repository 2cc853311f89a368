/*
 * Supplies the German wording for discovering characters and creators: feed tabs, ranking filters
 * and the rules behind the rankings. Labels are translated, while values such as total_msg remain
 * fixed identifiers. Two rankings have an entry called "Alle", so only the surrounding list tells
 * them apart.
 */
import type { Namespace } from '../texts';

/**
 * popupBanner explains the four periods of cate1 in the same order, and rankRules explains the
 * three lists of cate3, so a renamed label must be changed in its explanation as well. Update
 * times are fixed text in Tokyo time and are not converted. In rankRules.content the blank lines
 * and the six leading spaces before points 2 to 5 belong to the string, so reformatting the source
 * changes the text.
 */
export default {
  home_tabs3: [
    { label: '👣 Gefolgt', value: 'following' },
    { label: '👍 Empfohlen', value: 'recommend' },
    { label: '🔥 Beliebt', value: 'popular' },
  ],
  cate3: [
    { label: 'Alle', value: 'total_msg' },
    { label: 'Trending', value: 'week_msg' },
    { label: 'Follower', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Charaktere', value: 'character' },
    { label: 'Ersteller', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Alle', value: 'all' },
      { label: 'Tag', value: 'day' },
      { label: 'Woche', value: 'week' },
      { label: 'Monat', value: 'month' },
    ],
  },
  empty: { label: 'Der Charakter, den du suchst, wurde nicht gefunden.', btnTxt: 'Selbst erstellen' },
  popupBanner: {
    title: 'Aktualisierungszeiten',
    label1: 'Alle: alle 3 Monate am 1. um 11:00 Uhr (JST)',
    label2: 'Tag: täglich um 11:00 Uhr (JST)',
    label3: 'Woche: jeden Montag um 11:00 Uhr (JST)',
    label4: 'Monat: am 1. jedes Monats um 11:00 Uhr (JST)',
  },
  rankRules: {
    title: 'Regeln der Ersteller-Ranglisten',
    content: `1. Es gibt drei Ranglisten für Ersteller: Alle, Trending und Follower.

      2. Alle: wird täglich um 11:00 Uhr (Ortszeit Tokio) aktualisiert. Sie zeigt die 20 Ersteller, deren Charaktere bis zur Aktualisierung insgesamt die meisten Chats hatten.

      3. Trending: wird täglich um 11:00 Uhr (Ortszeit Tokio) aktualisiert. Sie zeigt die 20 Ersteller, bei deren Charakteren die Zahl der Chats am letzten Tag am stärksten gestiegen ist.

      4. Follower: wird täglich um 11:00 Uhr (Ortszeit Tokio) aktualisiert. Sie zeigt die 20 Ersteller mit den meisten Followern.

      5. Es zählen nur Chats mit öffentlichen Charakteren.`,
  },
  nofollowData: 'Noch keine Inhalte. Folge weiteren Erstellern!',
  foryou: 'Für dich',
  chat: 'Chats',
  characters: 'Charaktere',
  followers: 'Follower',
} satisfies Namespace<'square'>;
