/*
 * German texts for writing, unlocking, replacing and deleting posts, and for the comments below
 * them. The popups share a pattern of title, content and button2, where button2 names the action
 * being confirmed.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup the dot after %{num2} makes an ordinal: with 4 it reads 'Ab dem 4. Beitrag', so
 * it must not be removed as a full stop. There num1 is the number of free posts a day and num2 the
 * first post that costs hearts.
 */
export default {
  unlockPopup: {
    title: 'Beitrag freischalten',
    content: 'Möchten Sie diesen Beitrag wirklich freischalten?',
    button2: 'Freischalten',
  },
  changePopup: {
    title: 'Beitrag austauschen',
    content: 'Möchten Sie diesen Beitrag wirklich austauschen?',
    button2: 'Austauschen',
  },
  deletePopup: {
    title: 'Beitrag löschen',
    content: 'Möchten Sie diesen Beitrag wirklich löschen?',
    button2: 'Löschen',
  },
  welcomeGiftPopup: {
    title: 'Willkommensgeschenk',
    content: 'In den ersten %{days} Tagen erhalten Sie Gratisguthaben zum Freischalten von Beiträgen!',
    tips: 'Morgen gibt es mehr',
    button: 'Weiter',
  },
  postRulePopup: {
    title: 'Beitrag veröffentlichen',
    content: `
    Jedes Konto kann bis zu %{num1} Beiträge pro Tag kostenlos veröffentlichen.

    Ab dem %{num2}. Beitrag kostet jeder weitere %{cost1} Herzen.
    `,
    button2: 'Verstanden',
  },
  commentSorts: [
    { value: 'latest', label: 'Neueste' },
    { value: 'top', label: 'Beliebt' },
  ],
  label1: 'Ihre Verbindung scheint leider instabil zu sein.',
  label2: 'Bitte senden Sie den Beitrag erneut.',
  pageTitle: 'Neuer Beitrag',
  newPostTips: 'Neue Beiträge. Zum Laden tippen.',
  nonewPostTips: 'Keine neuen Beiträge. Erst freischalten.',
  trendingTopic: 'Trendthemen',
  mentionedCharacters: 'Erwähnte Charaktere',
  createButton: 'Posten',
  free: 'Gratis',
  replyTo: 'Antwort an',
  viewReplies: 'Antworten anzeigen',
  hideReplies: 'Antworten ausblenden',
  totalReplies: '%{count} Antworten',
  replyBtn: 'Antworten',
  inputPlaceHolder: 'Schreiben Sie etwas …',
  notShowAgain: 'Nicht mehr anzeigen',
} satisfies Namespace<'createPost'>;
