/*
 * Supplies the Italian texts shown when a user's character is recommended, plus a toast that asks
 * them not to submit twice.
 */
import type { Namespace } from '../texts';

/**
 * The points in label2 and label3 carry typed numbers, so reordering them means renumbering the
 * text.
 */
export default {
  recommendToast: {
    title: 'Personaggio Raccomandato',
    label1:
      "Per garantire a tutti gli utenti un'esperienza stabile e di qualità, quando il tuo personaggio viene raccomandato",
    label2: '1. Il tuo personaggio avrà maggiore visibilità',
    label3:
      '2. Non potrai eliminarlo né renderlo privato, e ogni modifica futura dovrà essere approvata dalla nostra redazione (non preoccuparti, le normali modifiche verranno approvate)',
    button1: 'Capito',
    button2: 'Annulla',
  },
  toastMsg: "Per favore non ripetere l'invio",
} satisfies Namespace<'customActivity'>;
