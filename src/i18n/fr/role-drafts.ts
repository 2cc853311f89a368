/*
 * French text for a drafts page, its delete confirmation and the toast for a full draft list.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is written into label1, so a changed limit means editing that sentence. button2
 * stands before button1 here; read them by key, not by position.
 */
export default {
  pageTitle: { label: 'Brouillons' },
  empty: { label: 'Aucun brouillon pour le moment' },
  delete: { confirm: 'Supprimer ce brouillon ?', yes: 'Oui', no: 'Non' },
  draftToast: {
    title: 'Limite de brouillons atteinte',
    label1: 'Vous avez atteint la limite de 30 brouillons.',
    label2: 'Pour enregistrer ce nouveau brouillon, veuillez en supprimer au moins un.',
    button2: 'Fermer',
    button1: 'Brouillons',
  },
} satisfies Namespace<'roleDrafts'>;
