/*
 * Gives the Italian texts for a character's diary: the page title, the unlock prompt, the three
 * kinds of diary and the full rules. The stages crush, lover and partner in diaryConfig are the
 * same three that content_31 lists as cotta, amante and partner. Names arrive through %{MYCODE} or
 * %{char}, depending on the string, and those tokens must survive translation unchanged.
 */
import type { Namespace } from '../texts';

/**
 * The rules use two thresholds: the free diary needs more than 5 messages the day before, a paid
 * unlock at least 1. With 12 messages to A, 9 to B and 5 to C, A gets the free diary; if A's was
 * already bought it goes to B, and if B's was too, none is written, since C falls short. The price
 * of 20 hearts is typed in content_21 and content_51, so both change together. Line breaks inside
 * the backtick strings are part of the text, which is why their continuation lines are not
 * indented.
 */
export default {
  pageTitle: { title: '%{MYCODE} Diario' },
  button: { label: 'Inizia a chattare' },
  unlockDiary: {
    title: 'Sblocca il Diario',
    content: 'Sei sicuro di voler sbloccare il diario di questo giorno?',
    button: 'Sblocca',
  },
  diaryConfig: {
    crush: 'Diario della cotta di %{char} — Il batticuore mai confessato',
    lover: "Diario d'amore di %{char} — Due cuori, un solo battito",
    partner: 'Diario di coppia di %{char} — Giorni intrecciati insieme',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Diario bloccato',
      label: 'Nasce dalle conversazioni quotidiane, ma devi sbloccarlo per poterlo leggere.',
    },
    {
      id: 2,
      title: 'Diario normale',
      label: 'Si ottiene dalle conversazioni quotidiane e puoi leggerlo subito.',
    },
    {
      id: 3,
      title: 'Diario speciale',
      label: 'Un diario raro, che si sblocca aumentando il livello di affinità.',
    },
  ],
  diaryRules: {
    title: 'Regole del Diario',
    label_11: '1. Come nasce il diario',
    content_11: `Ogni giorno ricevi un diario gratuito, scritto da un personaggio a cui il giorno prima hai inviato più di 5 messaggi.
- Orario: il diario viene scritto ogni giorno tra le 10:00 e le 12:00. Ti avviseremo quando sarà pronto.
- Ordine: ha la precedenza il personaggio a cui hai inviato più messaggi.`,
    label_21: '2. Come sbloccare i diari',
    content_21: `- Come fare: scegli una data bloccata nel calendario e sblocca il suo diario per 20 cuori.
- Condizione: il giorno prima di quella data hai inviato al personaggio almeno 1 messaggio.
- Scadenza: non c’è. Puoi sbloccare il diario in qualsiasi momento.`,
    label_31: '3. Diari speciali',
    content_31:
      'I diari speciali compaiono man mano che il tuo legame con un personaggio si fa più profondo. Le fasi sono tre: cotta → amante → partner. Continua a chattare per raggiungere la prossima!',
    label_41: '4. Diari speciali e diari normali',
    content_41: `- Stesso giorno: se in un giorno c'è un diario speciale, prende il posto di quello normale.
- Già sbloccato: anche se hai già sbloccato un diario normale, puoi comunque riceverne uno speciale.`,
    label_51: '5. Diari gratuiti e diari a pagamento',
    content_51: `- Personaggio successivo: se hai già pagato per sbloccare il diario del primo personaggio, il diario gratuito passa al secondo per numero di messaggi, e così via.
- Nessun diario gratuito: se hai pagato per sbloccare i diari di tutti questi personaggi, quel giorno non viene scritto alcun diario gratuito.
- Altri diari: dopo quello gratuito, ogni altro diario costa 20 cuori.`,
  },
  nodiary: '%{MYCODE} oggi non ha scritto il diario.',
  congratulations: 'Congratulazioni!',
  check: 'Leggi',
  diaryUnlocked: 'Diario sbloccato.',
  diaryLockedFaild: 'Impossibile sbloccare il diario. Riprova.',
  typeDiary: 'Tipi di Diario',
  specialDiaryTips: 'Ti ho lasciato un diario speciale.',
} satisfies Namespace<'diaryDetail'>;
