/*
 * Holds the Spanish notice a creator sees about having a character recommended, plus a message
 * against sending twice. label2 and label3 carry their own numbers, so a reordered list needs
 * renumbering by hand.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: 'Personaje Recomendado',
    label1:
      'Para garantizar a todos los usuarios una experiencia estable y de calidad, cuando tu personaje sea recomendado:',
    label2: '1. Tu personaje tendrá más visibilidad',
    label3:
      '2. No podrás eliminarlo ni hacerlo privado, y nuestros editores deberán aprobar todos los cambios futuros (no te preocupes, los cambios habituales se aprobarán)',
    button1: 'Entendido',
    button2: 'Cancelar',
  },
  toastMsg: 'Por favor, no repitas el envío',
} satisfies Namespace<'customActivity'>;
