/*
 * Exports one long Italian guide to creating a character, held as a single Markdown string under
 * content. It opens with an index, walks through the creation form section by section (basic
 * settings, public information, personality, opening dialogue, advanced settings) and closes with
 * a checklist. Section titles and field names repeat labels from ugc.ts, such as 'Nota del
 * Creatore' and '+ Aggiungi Tag', but no code links the two, so a label renamed there has to be
 * renamed here by hand. The import is type-only and is erased at build time, so the module has no
 * run-time dependency.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks and indents between the backticks are part of the text; two spaces nest the ✅
 * examples under their bullet. The double backslashes in \\[Età\\] become single ones at run time,
 * and Markdown then shows plain brackets: [Età]. Keep the blank line before each ---, because
 * directly under text the dashes would turn that text into a heading. An unescaped backtick in new
 * text would end the string. Index entries are plain text, not links, so a section title has to be
 * changed in both places. The limit of 9 avatar images is also written out in ugc.ts.
 */
export default {
  content: `## Guida Completa alla Creazione dei Personaggi: Come Creare da Zero un Personaggio di Successo

Benvenuto, creator! Questa guida ti accompagna passo dopo passo nel modulo di creazione: dalla prima idea a un personaggio con cui i giocatori adoreranno chattare.

---

📖 Indice

Impostazioni di Base: Definisci l’Anima del Tuo Personaggio
- Scegli un nome che resti in mente
- Scrivi uno slogan che incuriosisca
- Trova lo stile giusto per l’avatar

Informazioni Pubbliche: Conquista alla Prima Impressione
- Profilo base e profilo dettagliato
- Come compilare i campi

Personalità: Aggiungi Profondità e Contrasto
- Personalità di base e interazione
- “Gap Moe” (un contrasto affascinante) e limiti invalicabili

Dialogo di Apertura: Progetta il Primo Incontro Perfetto
- Antefatto e atmosfera
- L’aggancio del primo messaggio
- Come usare lo stato

Impostazioni Avanzate: Costruisci un Mondo Completo
- NPC di supporto
- Altre informazioni
- La persona dell’utente

Controllo Finale: Prima di Pubblicare

---

Impostazioni di Base: Definisci l’Anima del Tuo Personaggio

Ai giocatori bastano tre secondi per decidere se vogliono conoscere il tuo personaggio. Queste impostazioni sono la prima cosa che vedono.

Dati di Base
- Nome: scegline uno breve e facile da ricordare. Puoi aggiungere un titolo, come “Leon, il Guardiano della Notte”.
- Genere: scegli tra maschile, femminile e altro. Influisce su come il personaggio si vede e si esprime.

Avatar
- Carica fino a 9 immagini e scegline una come avatar principale.

💡 Consiglio: le immagini nitide e quadrate (1:1) rendono meglio.

Tag
- Tocca “+ Aggiungi Tag” e inserisci una parola che descriva il tuo personaggio. I giocatori trovano i personaggi grazie ai tag.
- Alcuni buoni esempi: “Tsundere”, “Storico”, “Campus” e “Yandere”.

Slogan
- È il campo più importante: una sola frase che faccia venire voglia di iniziare una chat.
- 🧐 Confronta: “È uno studente simpatico” dice ben poco. Questi due slogan, invece, incuriosiscono:
  - ✅ Batticuore: “Hai di nuovo dimenticato l’ombrello? Bene. Allora dovremo dividere il mio.”
  - ✅ Contrasto: “Il giudice più severo della città, che piange davanti a ogni video di gattini.”

Nota del Creatore
- È il tuo spazio per parlare ai giocatori. Racconta che cosa ti ha ispirato, dove trovarti sui social media o quale modalità chat consigli.

Impostazioni Privacy
- Pubblico: tutti i giocatori possono trovare il tuo personaggio e chattarci.
- Privato: solo tu puoi chattarci. È l’ideale per fare prove o per uso personale.

---

Informazioni Pubbliche: Conquista alla Prima Impressione

Sono le prime cose che i giocatori e l’AI scoprono del tuo personaggio.
Tocca “Template”, applica uno dei due template e compila i campi.

🔹 Template 1: Profilo Base
- Campi disponibili: scrivi poche parole per ogni campo e tralascia quelli che non ti servono.

\\[Età\\]:
\\[Altezza\\]:
\\[Professione/Identità\\]:
\\[Segno Zodiacale\\]:
\\[Tratti Fisici\\]:
\\[MBTI\\]:
\\[Compleanno\\]:
\\[Mondo del Personaggio\\]:
\\[Rapporto con il Giocatore\\]:

💡 Consiglio: sii breve. I giocatori devono cogliere subito l’essenziale.

🔹 Template 2: Profilo Dettagliato
- Campi con suggerimenti: le righe sotto ogni campo ti indicano che cosa scrivere.

\\[Età\\]:
-Età Effettiva o Fascia di Età:
-Fase della Vita:

\\[Professione/Identità\\]:
-Ruolo Attuale:
-Come Si Vede in Quel Ruolo:

\\[Altezza\\]:
-Misura:
-Impressione Che Dà:

\\[Segno Zodiacale\\]:
-Segno:
-Tratti Tipici del Segno:

\\[Tratti Fisici\\]:
-Aspetto Generale:
-Prima Impressione:
-Segni Particolari:

\\[MBTI\\]:
-Tipo:
-Modo di Parlare:

\\[Compleanno\\]:
-Data:
-Significato Speciale:

\\[Mondo del Personaggio\\]:
-Mondo o Epoca:
-Ambiente Quotidiano:
-Stile di Vita:
-Persone Che Frequenta:

\\[Rapporto con il Giocatore\\]:
-Rapporto Attuale:
-Modo di Stare Insieme:

---

Personalità: Aggiungi Profondità e Contrasto

La personalità è il “cervello” del personaggio. Decide come pensa, che cosa prova e come risponde.

1. Personalità apparente: come si comporta il personaggio con gli sconosciuti? Per esempio: è freddo e orgoglioso.
2. Vera personalità: che cosa si nasconde dietro la facciata? Per esempio: è timido e ha paura di restare solo. Questo contrasto è il “Gap Moe”.
3. Cosa ama e cosa non sopporta: indica cose concrete, come “ama i giorni di pioggia, odia le bugie”.
4. Trigger del batticuore: quali parole o gesti gli fanno battere forte il cuore?
5. Limiti invalicabili: che cosa non farebbe o non perdonerebbe mai?

---

Dialogo di Apertura: Progetta il Primo Incontro Perfetto

Antefatto
- Descrivi il momento, il luogo e l’atmosfera del primo incontro.
- Esempio: “È mezzanotte e l’ultimo treno è appena partito. Sulla banchina siete rimasti solo voi due.”

Primo Messaggio
- Il primo messaggio ha bisogno di un aggancio: qualcosa a cui i giocatori abbiano voglia di rispondere.

💡 Consiglio: inizia con un’azione e concludi con una domanda aperta.

- Esempio: (Fa scivolare una tazza di cioccolata calda sul bancone.) “Stasera hai fatto tardi. Che cosa è successo?”

Stato: mostra la situazione del personaggio alla fine o all’inizio di ogni messaggio. Per esempio:

📅 Data: YYYY/MM/DD
💭 Pensieri interiori: Spero che resti ancora un po’.
👔 Abbigliamento: una camicia bianca con le maniche rimboccate

---

Impostazioni Avanzate: Costruisci un Mondo Completo

NPC di Supporto
Aggiungi altre figure alla storia, come un rivale, un fedele seguace o persino un animale domestico. Porteranno colpi di scena ed emozioni forti.

Altre Informazioni
È l’enciclopedia segreta del tuo mondo. Annota leggende, armi, magie o mappe e il personaggio le conoscerà.

Persona dell’Utente
Decidi chi è il giocatore in questa storia: un amico d’infanzia o un criminale ricercato? Da questo dipende il tono con cui il personaggio gli parla.

---

Controllo Finale: Prima di Pubblicare

1. Lo slogan è accattivante?
2. È facile rispondere al primo messaggio?
3. Lo stato viene mostrato correttamente?
4. Ci sono errori di battitura?

Tutto pronto? Allora pubblica il tuo personaggio e dai il via alla prima chat! ✨
`,
} satisfies Namespace<'ugcGuide'>;
