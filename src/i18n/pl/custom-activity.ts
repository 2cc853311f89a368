/*
 * Polish wording for the notice a creator confirms when a character is recommended, and for a
 * warning against submitting twice.
 */
import type { Namespace } from '../texts';

/**
 * The list numbers "1." and "2." are part of label2 and label3, so reordering the lines means
 * editing the strings as well.
 */
export default {
  recommendToast: {
    title: 'Postać Rekomendowana',
    label1:
      'Dbamy o stabilność i wysoką jakość dla wszystkich użytkowników, dlatego gdy Twoja postać zostanie polecona:',
    label2: '1. Twoja postać zyska większą widoczność',
    label3:
      '2. Nie będzie można jej usunąć ani ustawić jako prywatnej, a każda zmiana będzie wymagać zgody naszej redakcji (bez obaw, zwykłe poprawki zatwierdzamy)',
    button1: 'Rozumiem',
    button2: 'Anuluj',
  },
  toastMsg: 'Proszę nie wysyłać zgłoszenia ponownie',
} satisfies Namespace<'customActivity'>;
