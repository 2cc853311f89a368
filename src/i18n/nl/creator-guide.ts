/*
 * Supplies the Dutch guidelines for creators as one Markdown text, covering original work, the
 * rights of others, protection of minors, respect and how to report something.
 */
import type { Namespace } from '../texts';

/**
 * The blank line before `---` matters: in Markdown, dashes directly under a line of text turn that
 * line into a heading instead of drawing a rule. Blank lines also separate the paragraphs, while
 * the single break in the introduction stays within one paragraph. The last step names the “⋯”
 * icon and the menu entry “Rapporteren”, so it has to match the wording on the chat page.
 */
export default {
  pageTitle: 'Communityrichtlijnen voor creators',
  content: `Beste creator,

Bedankt dat je je personages op Kivotalk tot leven brengt! We willen dat dit voor iedereen een creatieve, positieve en veilige plek is.
Om dat zo te houden, beoordelen we personages aan de hand van de onderstaande richtlijnen.

## I. Eisen aan originele inhoud

Alles aan je personage moet je eigen werk zijn: de afbeeldingen, de karakterachtergrond, het verhaal en de persoonlijkheid.
Publiceer geen personages die duidelijk zijn overgenomen uit films, series, animatie, romans of games, en gebruik geen afbeeldingen van echte mensen op een manier die hun rechten schendt.

## II. Bescherming van intellectueel eigendom

Kopieer of gebruik het werk van anderen niet zonder hun toestemming. Stellen we een overtreding vast, dan handelen we die af volgens ons platformbeleid.

## III. Veilige inhoud en bescherming van minderjarigen

Expliciete of ongepaste seksuele inhoud is niet toegestaan. Publiceer nooit iets waarin minderjarigen in ongepaste situaties te zien zijn of voorkomen, of waarin dat wordt geïmpliceerd of gesuggereerd.

## IV. Respect en antidiscriminatiebeleid

Voor discriminatie, haat en beledigingen is hier geen plaats. Beeld landen, regio’s, etnische groepen en hun geschiedenis niet respectloos af.

---

We controleren de inhoud op ons platform. Als een personage deze richtlijnen schendt, kunnen we het verwijderen, functies van het account beperken of andere maatregelen nemen.

## Zo kun je helpen

Heb je een personage of inhoud gezien die mogelijk in strijd is met deze richtlijnen? Laat het ons weten. Elke melding helpt om Kivotalk veilig te houden.

### Zo rapporteer je iets:

Open de chatpagina van het personage, tik rechtsboven op het pictogram “⋯” en kies “Rapporteren”.
`,
} satisfies Namespace<'creatorGuide'>;
