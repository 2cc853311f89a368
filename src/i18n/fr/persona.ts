/*
 * Supplies the French text for creating, editing and deleting the personas a user chats as.
 */
import type { Namespace } from '../texts';

/**
 * The three submit labels differ by action: finish, create and update. Taking the wrong number
 * would still compile but would tell the user something else is about to happen.
 */
export default {
  pageTitle: { label: 'Mon persona' },
  createTitle: { label: 'Créer un persona' },
  editTitle: { label: 'Modifier le persona' },
  deleteButton: { label: 'Supprimer' },
  editButton: { label: 'Modifier' },
  submitButton1: { label: 'Terminé' },
  submitButton2: { label: 'Créer' },
  submitButton3: { label: 'Mettre à jour' },
  name: { label: 'Votre nom' },
  gender: { label: 'Genre' },
  avatar: { label: 'Avatar du persona' },
  default: { label: 'Par défaut' },
  prompt: {
    label: 'À propos de moi',
    placeholder: 'Écrivez tout ce que le personnage doit savoir sur vous.',
    age: 'Âge',
    appearance: 'Apparence',
    personality: 'Personnalité',
  },
  setDefault: 'Par défaut pour tous les chats',
} satisfies Namespace<'persona'>;
