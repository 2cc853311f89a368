/*
 * Polish texts for listing, creating and editing the personas a user can take on in chats.
 */
import type { Namespace } from '../texts';

/**
 * The three submit labels mean done, create and update, in that order. The key default is a
 * reserved word, which is still legal as a property name.
 */
export default {
  pageTitle: { label: 'Moja Persona' },
  createTitle: { label: 'Stwórz Persona' },
  editTitle: { label: 'Edytuj Persona' },
  deleteButton: { label: 'Usuń' },
  editButton: { label: 'Edytuj' },
  submitButton1: { label: 'Gotowe' },
  submitButton2: { label: 'Stwórz' },
  submitButton3: { label: 'Zaktualizuj' },
  name: { label: 'Twoje Imię' },
  gender: { label: 'Płeć' },
  avatar: { label: 'Awatar' },
  default: { label: 'Domyślna' },
  prompt: {
    label: 'O Tobie',
    placeholder: 'Napisz wszystko, co postać powinna o Tobie wiedzieć.',
    age: 'Wiek',
    appearance: 'Wygląd',
    personality: 'Osobowość',
  },
  setDefault: 'Domyślna we wszystkich czatach',
} satisfies Namespace<'persona'>;
