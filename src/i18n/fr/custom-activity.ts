/*
 * Gives the French text for the notice shown about recommending a character, and for the message
 * that answers a repeated submission.
 */
import type { Namespace } from '../texts';

/**
 * label1 ends in a colon and introduces label2 and label3, whose numbers are typed into the
 * strings, so reordering them means renumbering by hand.
 */
export default {
  recommendToast: {
    title: 'Personnage Recommandé',
    label1:
      'Pour garantir à tous une expérience stable et de qualité, une fois votre personnage recommandé :',
    label2: '1. Il gagnera en visibilité',
    label3:
      '2. Vous ne pourrez plus le supprimer ni le rendre privé, et toute modification devra être approuvée par notre équipe éditoriale (rassurez-vous, les modifications courantes seront acceptées)',
    button1: 'Compris',
    button2: 'Annuler',
  },
  toastMsg: 'Veuillez ne pas répéter votre envoi',
} satisfies Namespace<'customActivity'>;
