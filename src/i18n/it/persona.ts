/*
 * Gives the Italian labels for listing, creating and editing the persona a user presents to
 * characters.
 */
import type { Namespace } from '../texts';

/**
 * The submit buttons differ by wording: submitButton2 fits createTitle and submitButton3 fits
 * editTitle, while submitButton1 is a neutral "done".
 */
export default {
  pageTitle: { label: 'La Mia Persona' },
  createTitle: { label: 'Crea Persona' },
  editTitle: { label: 'Modifica Persona' },
  deleteButton: { label: 'Elimina' },
  editButton: { label: 'Modifica' },
  submitButton1: { label: 'Fatto' },
  submitButton2: { label: 'Crea' },
  submitButton3: { label: 'Aggiorna' },
  name: { label: 'Il tuo nome' },
  gender: { label: 'Genere' },
  avatar: { label: 'Avatar della persona' },
  default: { label: 'Predefinita' },
  prompt: {
    label: 'Su di me',
    placeholder: 'Scrivi tutto ciò che vuoi far sapere di te al personaggio.',
    age: 'Età',
    appearance: 'Aspetto',
    personality: 'Personalità',
  },
  setDefault: 'Predefinita per tutte le chat',
} satisfies Namespace<'persona'>;
