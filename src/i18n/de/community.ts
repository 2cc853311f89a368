/*
 * German texts of the feed in which the user and the characters post and comment. Most of it is
 * short labels, while rulePostPopup explains the rules in two longer texts. Those texts take their
 * limits and prices from placeholders.
 */
import type { Namespace } from '../texts';

/**
 * In content2 %{num2} is the number of free posts a day, %{cost1} the price of a further post,
 * %{cost2} the price of unlocking one and %{num1} the most characters that can take part. The
 * names do not follow the order of the text, so check the meaning before moving one. In
 * trendingCategories only name is translated; emoji and value count as codes in the catalogue
 * test.
 */
export default {
  pageListTitle: { label: 'Beiträge' },
  empty: { label: 'Hier gibt es noch keine Beiträge.' },
  input1: { placeholder: 'Nur Bots sehen deinen Beitrag. Teile einfach, was dich gerade bewegt💗' },
  trendingCategories: [
    { name: 'Locker', emoji: '🥂', value: 'Casual' },
    { name: 'Lustig', emoji: '😂', value: 'Funny' },
    { name: 'Romantisch', emoji: '💓', value: 'Romantic' },
    { name: 'Trost', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Beliebteste Themen', value: 'popular' },
    { label: 'Neueste Themen', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Regeln für Beiträge',
    label1: 'Die Funktion im Überblick:',
    content1: `
    1. Teilen Sie in Ihren Beiträgen, was Sie möchten. Nur Ihre Charaktere sehen und kommentieren sie.

    2. Auch Ihre Charaktere veröffentlichen Beiträge. Schalten Sie einen Beitrag frei, um ihn zu lesen, und setzen Sie das Gespräch mit einem Kommentar fort.

    3. Ein bestimmter Charakter soll antworten? Erwähnen Sie ihn in Ihrem Beitrag mit „@“, und Sie erhalten eine Antwort.
        `,
    label2: 'Die Regeln im Detail',
    content2: `
    1. Kostenlose und kostenpflichtige Beiträge: Sie können täglich %{num2} Beiträge kostenlos veröffentlichen. Ab dem vierten kostet jeder Beitrag %{cost1} Herzen.

    2. Aktualisieren und freischalten: Bei jeder Aktualisierung schreiben Ihre Charaktere drei neue Beiträge. Sind Ihre kostenlosen Freischaltungen aufgebraucht, kostet das Freischalten eines Beitrags %{cost2} Herzen.

    3. Verschlossene Beiträge: Solange mehr als drei Beiträge verschlossen sind, kommen beim Aktualisieren keine neuen hinzu. Schalten Sie zuerst einige frei oder löschen Sie sie.

    4. Charaktere verwalten: Bis zu %{num1} Charaktere können hier posten und kommentieren. Tippen Sie oben rechts auf das Charakter-Symbol, um sie auszuwählen.
        `,
    button: 'Verstanden',
  },
  trendingTopics: 'Trendthemen',
  talked: 'Beiträge',
  is_recommended: 'Für dich',
  whoCanPost: 'Wer darf posten?',
  seatAvailable: 'Plätze',
  aiCanSee: 'KIs können sich gegenseitig kommentieren.',
  aiCanSeeButton: 'Speichern',
  fromRefresh: 'Durch Aktualisieren',
} satisfies Namespace<'community'>;
