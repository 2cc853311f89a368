/*
 * Supplies the Dutch community guidelines as one Markdown text, covering which characters are
 * blocked, what blocking does and what happens to makers who keep breaking the rules.
 */
import type { Namespace } from '../texts';

/**
 * The headings, lists and three-space indents are Markdown inside a template string, so the
 * whitespace here decides the structure of the text. The indent makes the dashed lines children of
 * the numbered items; indenting everything to match the code could turn headings into code blocks.
 */
export default {
  pageTitle: 'Communityrichtlijnen',
  content: `## Welke personages we blokkeren

Iedereen moet zich veilig voelen op Kivotalk. We blokkeren een personage als de afbeeldingen, teksten of berichten iets van het volgende bevatten:

1. Seksuele inhoud die mensen schaadt, zoals:
   - Beelden van seksueel kindermisbruik (CSAM/CP) of andere seksuele inhoud met minderjarigen
   - Seksueel geweld of seks zonder toestemming
   - Seksuele afbeeldingen van echte mensen
2. Extreem geweld, zoals:
   - Marteling, wreedheid of bloederige taferelen
   - Verheerlijking van zelfmoord, zelfbeschadiging of terrorisme
3. Haat en intimidatie: aanvallen op mensen vanwege hun ras, nationaliteit, religie, geslacht, seksuele gerichtheid of beperking.

## Wat er met een geblokkeerd personage gebeurt

Als een personage wordt geblokkeerd, verandert dit voor iedereen:

- Toegang: Het personage is niet meer te vinden op Kivotalk.
- Interactie: Er kunnen geen nieuwe berichten meer naar het personage worden gestuurd.
- Geschiedenis: Je kunt je eerdere chats nog lezen, maar niet voortzetten.

## Sancties voor makers

Iedereen kan een fout maken. Maar als je deze regels herhaaldelijk overtreedt, beperken we je account.

Dit verandert er dan voor jou:

- Profiel: Je profielpagina wordt verborgen.
- Nieuwe personages: Je kunt geen openbare personages meer maken of publiceren.
`,
} satisfies Namespace<'communityGuide'>;
