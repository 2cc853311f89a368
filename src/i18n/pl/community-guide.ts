/*
 * Polish community guidelines as a page title and one Markdown string, which explains what content
 * gets a character blocked, what a block changes for users, and how repeat offences affect the
 * creator.
 */
import type { Namespace } from '../texts';

/**
 * The three-space indent before the nested hyphens matters: it places them under their numbered
 * item, and without it Markdown would end the numbered list and start a separate one. The other
 * lines stay at the left margin because leading spaces belong to the string.
 */
export default {
  pageTitle: 'Wytyczne społeczności',
  content: `## Jakie postacie blokujemy

Na Kivotalk każdy powinien czuć się bezpiecznie. Blokujemy postać, jeśli jej obrazy, opisy lub wiadomości zawierają którąkolwiek z poniższych treści:

1. Krzywdzące treści seksualne, takie jak:
   - CSAM/CP oraz wszelkie treści seksualne z udziałem osób niepełnoletnich
   - Przemoc seksualna lub seks bez zgody
   - Seksualne wizerunki prawdziwych osób
2. Skrajna przemoc, na przykład:
   - Tortury, okrucieństwo lub drastyczne sceny
   - Pochwała samobójstwa, samookaleczenia lub terroryzmu
3. Nienawiść i nękanie: ataki na ludzi z powodu ich rasy, narodowości, religii, płci, orientacji seksualnej lub niepełnosprawności.

## Co dzieje się z zablokowaną postacią

Blokada postaci oznacza dla wszystkich następujące zmiany:

- Dostęp: postaci nie można już znaleźć na Kivotalk.
- Interakcja: do postaci nie można wysyłać nowych wiadomości.
- Historia: nadal możesz czytać wcześniejsze czaty, ale nie możesz ich kontynuować.

## Kary dla twórców

Każdy może popełnić błąd. Jeśli jednak będziesz wielokrotnie łamać te zasady, ograniczymy Twoje konto.

Oto co się dla Ciebie zmieni:

- Profil: Twoja strona profilu zostanie ukryta.
- Nowe postacie: stracisz możliwość tworzenia i udostępniania publicznych postaci.
`,
} satisfies Namespace<'communityGuide'>;
