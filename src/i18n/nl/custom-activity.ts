/*
 * Holds the Dutch wording of the customActivity namespace: a notice about a character becoming
 * recommended, and a message against submitting the same thing repeatedly.
 */
import type { Namespace } from '../texts';

/**
 * label2 and label3 carry their own "1." and "2.", so swapping them breaks the numbering.
 */
export default {
  recommendToast: {
    title: 'Aanbevolen karakter',
    label1:
      'Om alle gebruikers een stabiele en goede ervaring te bieden, geldt het volgende zodra uw karakter wordt aanbevolen',
    label2: '1. Uw karakter wordt beter zichtbaar',
    label3:
      '2. U kunt het karakter niet verwijderen of op privé zetten, en al uw latere wijzigingen moeten door onze redactie worden goedgekeurd (geen zorgen, gewone wijzigingen keuren we goed)',
    button1: 'Begrepen',
    button2: 'Annuleren',
  },
  toastMsg: 'Dien hetzelfde niet meerdere keren in',
} satisfies Namespace<'customActivity'>;
