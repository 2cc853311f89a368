/*
 * Supplies the Dutch texts of a creator's weekly report: six key figures, a radar chart, the top
 * characters and the trending newcomer. The six figures come first, each with a translated label
 * and description and an English `key` that repeats its property name. Three popups then explain
 * the figures and rankings, alternating `label` headings with `content` paragraphs.
 */
import type { Namespace } from '../texts';

/**
 * The growth formula in `content5` divides twice the difference by the sum of both weeks: 30 new
 * after 10 gives 2 × 20 ÷ 40 = 1, or 100%. For counts of zero or more the result stays between
 * −200% and 200%, and two weeks of zero leave nothing to divide by. The display of numbers changes
 * at 100 and 1000: 99 appears exactly, 100 and 999 as "99+", and 1000 as "999+". `overRate` has no
 * percent sign of its own, so that has to come with `%{rate}`.
 */
export default {
  chats: { label: 'Chats', key: 'chats', desc: 'Aantal nieuwe chats met het personage' },
  chars: { label: 'Personages', key: 'chars', desc: 'Aantal nieuw gemaakte personages' },
  views: {
    label: 'Weergaven',
    key: 'views',
    desc: 'Aantal nieuwe weergaven van het personage op de verschillende pagina’s',
  },
  users: {
    label: 'Gebruikers',
    key: 'users',
    desc: 'Aantal nieuwe gebruikers dat met je personages is gaan chatten',
  },
  follower: { label: 'Volgers', key: 'follower', desc: 'Aantal nieuwe volgers' },
  favorites: { label: 'Favorieten', key: 'favorites', desc: 'Aantal keer nieuw toegevoegd aan favorieten' },
  overviewPopup: {
    title: 'Overzicht',
    content1:
      'Op deze pagina zie je de groei en de wereldwijde positie van je zes kerncijfers in de afgelopen week.',
    label1: 'Wat de cijfers betekenen',
    content2: `1. Volgers: nieuwe volgers die je erbij hebt gekregen.
2. Chats: nieuwe berichten in chats met je personages.
3. Personages: nieuwe personages die je hebt gemaakt.
4. Weergaven: hoe vaak je personages op alle pagina’s zijn getoond.
5. Gebruikers: nieuwe gebruikers die met je personages zijn gaan chatten. Elke gebruiker telt één keer mee.
6. Favorieten: hoe vaak je personages aan favorieten zijn toegevoegd.`,
    label2: 'Radardiagram',
    content3: 'Het diagram is van binnen naar buiten verdeeld in vier niveaus: 0%, 50%, 75% en 99%.\n',
    content4: `1. Het lichtroze vlak is het gemiddelde van alle gebruikers.
2. De donkerroze punten geven je eigen positie aan. Hoe verder naar buiten, hoe beter.`,
    label3: 'Berekening van de groei',
    content5: `Het percentage hieronder toont de groei ten opzichte van vorige week:
    2 × (nieuw deze week − nieuw vorige week) ÷ (|nieuw deze week| + |nieuw vorige week|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 Personages',
    content1:
      'Hier zie je je drie personages met het hoogste totaal aan chats en favorieten, en hoeveel ze de laatste tijd zijn gegroeid.',
    label1: 'Regels van de ranglijst',
    content2: `1. De ranglijst is gebaseerd op het totale aantal chats en favorieten.
2. De pijl naast een getal laat zien hoeveel het in deze periode is gestegen of gedaald.`,
    label2: 'Weergave van getallen',
    content3: `1. Minder dan 100: je ziet het exacte aantal.
2. 100 – 999: je ziet "99+".
3. 1000 of meer: je ziet "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Trending Personages',
    content1: 'Hier zie je je opvallendste nieuwkomer.',
    label1: 'Wie in aanmerking komt',
    content2: 'Je beste openbare personage dat in deze periode is gemaakt.',
    label2: 'Basis van de ranglijst',
    content3: 'Vooral het aantal nieuwe chats.',
    label3: 'Getoonde gegevens',
    content4: `1. Chats: het aantal nieuwe chats in deze periode.
2. Top: de positie van het personage onder alle nieuwe openbare personages. Hoe lager het percentage, hoe beter.`,
  },
  weeklyReport: 'Wekelijkse rapport',
  overview: 'Overzicht',
  average: 'Gemiddelde',
  yourData: 'Jouw cijfers',
  overRate: 'Boven %{rate} van de gebruikers',
  top3Characters: 'Top %{rankNum} Karakters',
  trendingCharacters: 'Trending Karakters',
  notrending: 'Deze week is er geen personage trending.\nBlijf creëren!',
} satisfies Namespace<'creatorPoster'>;
