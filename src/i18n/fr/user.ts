/*
 * French text for a creator's profile page, including its follower label, the dialog for blocking
 * a user and the notice for a banned one.
 */
import type { Namespace } from '../texts';

/**
 * In block, button1 cancels and button2 confirms, so swapping their texts would reverse the
 * meaning of the answer.
 */
export default {
  pageTitle: { label: 'Créateur' },
  follower: { label: 'Abonnés' },
  tabs: [{ label: 'personnages', value: 'role-created' }],
  block: {
    label: 'Bloquer',
    title: 'Bloquer cet utilisateur ?',
    content: 'Voulez-vous vraiment bloquer cet utilisateur ? Vous ne verrez plus aucun de ses contenus.',
    button1: 'Annuler',
    button2: 'Oui',
  },
  userBanned:
    "Cet utilisateur a été définitivement banni pour la création d'un personnage contraire aux directives communautaires.",
  showBtn: 'Afficher',
  hideBtn: 'Masquer',
} satisfies Namespace<'user'>;
