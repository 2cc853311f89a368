/*
 * Exports the Italian community rules as one Markdown text: which characters are blocked, what
 * blocking changes for users, and how repeat offenders are restricted.
 */
import type { Namespace } from '../texts';

/**
 * The three-space indent before nested bullets is significant, because Markdown uses it to attach
 * them to the numbered item above. Without it they would become a separate list and interrupt the
 * numbering. An apostrophe needs no escape inside backticks, but a backtick would.
 */
export default {
  pageTitle: 'Linee guida della community',
  content: `## Quali personaggi blocchiamo

Su Kivotalk tutti devono sentirsi al sicuro. Blocchiamo un personaggio se le sue immagini, i suoi testi o i suoi messaggi contengono uno di questi elementi:

1. Contenuti sessuali che danneggiano le persone, come:
   - CSAM/CP o qualsiasi contenuto sessuale che coinvolga minori
   - Violenza sessuale o sesso non consensuale
   - Immagini sessuali di persone reali
2. Violenza estrema, come:
   - Tortura, crudeltà o scene cruente
   - Esaltazione del suicidio, dell'autolesionismo o del terrorismo
3. Odio e molestie: attacchi alle persone per motivi di razza, nazionalità, religione, genere, orientamento sessuale o disabilità.

## Che cosa succede a un personaggio bloccato

Quando un personaggio viene bloccato, ecco che cosa cambia per tutti:

- Accesso: il personaggio non si trova più su Kivotalk.
- Interazione: non è più possibile inviargli nuovi messaggi.
- Cronologia: puoi ancora leggere le chat passate, ma non puoi continuarle.

## Sanzioni per i creator

Un errore può capitare a tutti. Ma se violi ripetutamente queste regole, limiteremo il tuo account.

Ecco che cosa cambia per te:

- Profilo: la pagina del tuo profilo viene nascosta.
- Nuovi personaggi: non puoi più creare né pubblicare personaggi pubblici.
`,
} satisfies Namespace<'communityGuide'>;
