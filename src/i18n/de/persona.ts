/*
 * Supplies the German wording for listing, creating and editing the user's own personas.
 */
import type { Namespace } from '../texts';

/**
 * The three submit buttons differ only in wording: finish, create and save. default is the short
 * mark "Standard", while setDefault spells out that the choice covers all chats.
 */
export default {
  pageTitle: { label: 'Meine Persona' },
  createTitle: { label: 'Persona erstellen' },
  editTitle: { label: 'Persona bearbeiten' },
  deleteButton: { label: 'Löschen' },
  editButton: { label: 'Bearbeiten' },
  submitButton1: { label: 'Fertig' },
  submitButton2: { label: 'Erstellen' },
  submitButton3: { label: 'Speichern' },
  name: { label: 'Dein Name' },
  gender: { label: 'Geschlecht' },
  avatar: { label: 'Persona Avatar' },
  default: { label: 'Standard' },
  prompt: {
    label: 'Über mich',
    placeholder: 'Schreib alles auf, was der Charakter über dich wissen soll.',
    age: 'Alter',
    appearance: 'Aussehen',
    personality: 'Persönlichkeit',
  },
  setDefault: 'Standard für alle Chats',
} satisfies Namespace<'persona'>;
