/*
 * German texts of a creator's weekly report. Six figures each have a label, a description and a
 * key that stays the same in every language. Three popups explain the chart and growth rate, the
 * top characters, and the trending newcomer.
 */
import type { Namespace } from '../texts';

/**
 * By the formula in overviewPopup, growth from 10 to 30 gives 2 × 20 ÷ 40 = 1, or 100%, and a fall
 * from 30 to 10 gives −100%. A rise from 0 gives 200%, the upper end. In top3CharactersPopup a
 * count of 99 appears as it is, 250 as '99+' and 1000 as '999+'. overRate has no percent sign of
 * its own, so it shows one only if the value for rate brings it. With rankNum 3, top3Characters
 * reads 'Top-3-Charaktere', while the title of the popup has the 3 typed in.
 */
export default {
  chats: { label: 'Chats', key: 'chats', desc: 'Anzahl neuer Chats mit dem Charakter' },
  chars: { label: 'Charaktere', key: 'chars', desc: 'Anzahl neu erstellter Charaktere' },
  views: {
    label: 'Aufrufe',
    key: 'views',
    desc: 'Anzahl neuer Einblendungen des Charakters auf allen Seiten',
  },
  users: {
    label: 'Nutzer',
    key: 'users',
    desc: 'Anzahl neuer Nutzer, die einen Chat mit deinen Charakteren begonnen haben',
  },
  follower: { label: 'Follower', key: 'follower', desc: 'Anzahl neuer Follower' },
  favorites: { label: 'Favoriten', key: 'favorites', desc: 'Anzahl neuer Markierungen als Favorit' },
  overviewPopup: {
    title: 'Übersicht',
    content1:
      'Diese Seite zeigt das Wachstum und die weltweite Platzierung deiner sechs wichtigsten Kennzahlen in der vergangenen Woche.',
    label1: 'Die Kennzahlen',
    content2: `1. Follower: deine neu gewonnenen Follower.
2. Chats: neue Nachrichten in Chats mit deinen Charakteren.
3. Charaktere: deine neu erstellten Charaktere.
4. Aufrufe: wie oft deine Charaktere auf allen Seiten angezeigt wurden.
5. Nutzer: neue Nutzer, die einen Chat mit deinen Charakteren begonnen haben. Jeder zählt einmal.
6. Favoriten: wie oft deine Charaktere zu den Favoriten hinzugefügt wurden.`,
    label2: 'Netzdiagramm',
    content3: 'Das Diagramm ist von innen nach außen in vier Stufen unterteilt: 0%, 50%, 75% und 99%.\n',
    content4: `1. Die hellrosa Fläche zeigt den Durchschnitt aller Nutzer.
2. Die dunkelrosa Markierungen zeigen deine Position. Je weiter außen, desto besser.`,
    label3: 'Berechnung der Wachstumsrate',
    content5: `Der Prozentwert darunter zeigt das Wachstum gegenüber der Vorwoche:
        2 × (Zuwachs dieser Woche − Zuwachs der Vorwoche) ÷ (|Zuwachs dieser Woche| + |Zuwachs der Vorwoche|)`,
  },
  top3CharactersPopup: {
    title: 'Top-3-Charaktere',
    content1:
      'Hier siehst du deine drei Charaktere mit der höchsten Summe aus Chats und Favoriten und wie stark sie zuletzt zugelegt haben.',
    label1: 'Regeln der Rangliste',
    content2: `1. Die Rangliste richtet sich nach der Gesamtzahl der Chats und Favoriten.
2. Der Pfeil neben einer Zahl zeigt, wie stark sie in diesem Zeitraum gestiegen oder gefallen ist.`,
    label2: 'Darstellung der Zahlen',
    content3: `1. Unter 100: Die genaue Zahl wird angezeigt.
2. 100 – 999: „99+“ wird angezeigt.
3. Ab 1000: „999+“ wird angezeigt.`,
  },
  trendingCharactersPopup: {
    title: 'Charaktere im Trend',
    content1: 'Hier siehst du deinen erfolgreichsten Neuzugang.',
    label1: 'Voraussetzung',
    content2: 'Dein bester öffentlicher Charakter, der in diesem Zeitraum erstellt wurde.',
    label2: 'Grundlage der Platzierung',
    content3: 'Vor allem die Anzahl neuer Chats.',
    label3: 'Angezeigte Werte',
    content4: `1. Chats: die Anzahl neuer Chats in diesem Zeitraum.
2. Top: die Position des Charakters unter allen neuen öffentlichen Charakteren. Je kleiner der Prozentwert, desto besser.`,
  },
  weeklyReport: 'Wochenbericht',
  overview: 'Übersicht',
  average: 'Durchschnitt',
  yourData: 'Ihre Daten',
  overRate: 'Vor %{rate} der Nutzer',
  top3Characters: 'Top-%{rankNum}-Charaktere',
  trendingCharacters: 'Charaktere im Trend',
  notrending: 'Diese Woche liegt kein Charakter im Trend.\nBleib kreativ!',
} satisfies Namespace<'creatorPoster'>;
