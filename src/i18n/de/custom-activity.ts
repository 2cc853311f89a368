/*
 * German texts of the notice about a recommended character and of the warning against repeated
 * submissions.
 */
import type { Namespace } from '../texts';

/**
 * The numbers '1.' and '2.' are typed into label2 and label3, so a new point means renumbering
 * them by hand.
 */
export default {
  recommendToast: {
    title: 'Empfohlener Charakter',
    label1:
      'Damit alle ein verlässliches und hochwertiges Erlebnis haben, gilt Folgendes, sobald Ihr Charakter empfohlen wird:',
    label2: '1. Ihr Charakter wird häufiger angezeigt',
    label3:
      '2. Sie können den Charakter weder löschen noch auf privat stellen, und alle künftigen Änderungen muss unsere Redaktion freigeben (keine Sorge, übliche Änderungen werden genehmigt)',
    button1: 'Verstanden',
    button2: 'Abbrechen',
  },
  toastMsg: 'Bitte reichen Sie nichts mehrfach ein',
} satisfies Namespace<'customActivity'>;
