/*
 * Holds the Italian creator guidelines as one Markdown text, covering originality, intellectual
 * property, protection of minors, respect, possible measures and how to report a character.
 */
import type { Namespace } from '../texts';

/**
 * Keep the blank line above ---, since Markdown would otherwise turn the preceding paragraph into
 * a heading. The reporting steps quote the menu entry “Segnala” and the “⋯” icon, so they must
 * follow the wording and position used in the chat screen. The typographic apostrophes are
 * ordinary characters here and need no escaping.
 */
export default {
  pageTitle: 'Linee guida per i creator',
  content: `Caro creator,

grazie per dare vita ai tuoi personaggi su Kivotalk! Vogliamo che questo sia un luogo creativo, positivo e sicuro per tutti.
Perché resti tale, esaminiamo i personaggi secondo le linee guida che seguono.

## I. Requisiti di originalità dei contenuti

Tutto ciò che riguarda il tuo personaggio deve essere opera tua: le immagini, l’ambientazione, la storia e la personalità.
Per favore non pubblicare personaggi chiaramente tratti da film, serie, opere d’animazione, romanzi o giochi e non usare immagini di persone reali in modi che ne violino i diritti.

## II. Tutela della proprietà intellettuale

Non copiare né usare opere altrui senza l’autorizzazione dell’autore. Se accertiamo una violazione, interveniamo secondo le norme della piattaforma.

## III. Sicurezza dei contenuti e tutela dei minori

I contenuti sessuali espliciti o inappropriati non sono ammessi. Non pubblicare mai nulla che mostri o coinvolga minori in situazioni inadatte, nemmeno in modo implicito o allusivo.

## IV. Rispetto e lotta alla discriminazione

Qui non c’è posto per discriminazione, odio e insulti. Non rappresentare in modo irrispettoso alcun paese, regione o gruppo etnico, né la sua storia.

---

Esaminiamo i contenuti presenti sulla piattaforma. Se un personaggio viola queste linee guida, possiamo rimuoverlo, limitare le funzioni dell’account o adottare altre misure.

## Come puoi aiutarci

Hai visto un personaggio o un contenuto che potrebbe violare queste linee guida? Per favore segnalacelo. Ogni segnalazione aiuta a mantenere Kivotalk un luogo sicuro.

### Come segnalare:

Apri la chat del personaggio, tocca l’icona “⋯” in alto a destra, poi scegli “Segnala”.
`,
} satisfies Namespace<'creatorGuide'>;
