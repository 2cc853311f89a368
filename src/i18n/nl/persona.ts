/*
 * Holds the Dutch texts for the user's own personas, from the list to the form that creates or
 * edits one.
 */
import type { Namespace } from '../texts';

/**
 * The three submit buttons differ in wording: 1 says done, 2 create and 3 update, so choose by the
 * action.
 */
export default {
  pageTitle: { label: 'Mijn Persona' },
  createTitle: { label: 'Persona aanmaken' },
  editTitle: { label: 'Persona bewerken' },
  deleteButton: { label: 'Verwijderen' },
  editButton: { label: 'Bewerken' },
  submitButton1: { label: 'Klaar' },
  submitButton2: { label: 'Aanmaken' },
  submitButton3: { label: 'Bijwerken' },
  name: { label: 'Jouw Naam' },
  gender: { label: 'Geslacht' },
  avatar: { label: 'Persona Avatar' },
  default: { label: 'Standaard' },
  prompt: {
    label: 'Over mij',
    placeholder: 'Schrijf alles op wat het personage over jou moet weten.',
    age: 'Leeftijd',
    appearance: 'Uiterlijk',
    personality: 'Persoonlijkheid',
  },
  setDefault: 'Standaard voor alle chats',
} satisfies Namespace<'persona'>;
