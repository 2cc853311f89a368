/*
 * Polish rules for character creators, held as a page title and one Markdown string. Four numbered
 * sections cover originality, intellectual property, content safety and respect, followed by the
 * possible sanctions and the steps for reporting a character.
 */
import type { Namespace } from '../texts';

/**
 * The Roman numerals are typed into the headings, so adding or removing a section means
 * renumbering by hand. The line after the greeting starts in lower case because the greeting ends
 * in a comma, as Polish letters do. Keep the blank line above ---, or Markdown turns the preceding
 * paragraph into a heading.
 */
export default {
  pageTitle: 'Zasady społeczności twórców',
  content: `Drodzy twórcy,

dziękujemy, że ożywiacie swoje postacie na Kivotalk! Chcemy, aby było to twórcze, przyjazne i bezpieczne miejsce dla wszystkich.
Aby takie pozostało, sprawdzamy postacie według poniższych zasad.

## I. Wymóg oryginalności

Wszystko w Twojej postaci musi być Twoim dziełem: obrazy, tło, historia i osobowość.
Nie publikuj postaci wyraźnie zaczerpniętych z filmów, seriali, animacji, powieści lub gier i nie wykorzystuj wizerunku prawdziwych osób w sposób naruszający ich prawa.

## II. Ochrona własności intelektualnej

Nie kopiuj ani nie wykorzystuj cudzych prac bez zgody autorów. Jeśli potwierdzimy naruszenie, postąpimy zgodnie z zasadami platformy.

## III. Bezpieczeństwo treści i ochrona niepełnoletnich

Dosadne lub niestosowne treści seksualne są niedozwolone. Nigdy nie publikuj niczego, co pokazuje osoby niepełnoletnie w nieodpowiednich sytuacjach, angażuje je w nie albo choćby to sugeruje.

## IV. Szacunek i zakaz dyskryminacji

Nie ma tu miejsca na dyskryminację, nienawiść ani obelgi. Nie przedstawiaj w lekceważący sposób żadnego kraju, regionu, grupy etnicznej ani ich historii.

---

Sprawdzamy treści na naszej platformie. Jeśli postać łamie te zasady, możemy ją usunąć, ograniczyć funkcje konta lub podjąć inne działania.

## Jak możesz pomóc

Widzisz postać lub treść, która może łamać te zasady? Zgłoś ją nam. Każde zgłoszenie pomaga dbać o bezpieczeństwo na Kivotalk.

### Jak wysłać zgłoszenie:

Otwórz czat z postacią, kliknij ikonę „⋯” w prawym górnym rogu i wybierz „Zgłoś”.
`,
} satisfies Namespace<'creatorGuide'>;
