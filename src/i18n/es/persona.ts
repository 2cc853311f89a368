/*
 * Gives the Spanish text for listing, creating and editing the personas a user chats as, with
 * separate button captions for finishing, creating and updating.
 */
import type { Namespace } from '../texts';

/**
 * default is a reserved word: it works as a key here, but destructuring it needs a new name.
 */
export default {
  pageTitle: { label: 'Mi Persona' },
  createTitle: { label: 'Crear Persona' },
  editTitle: { label: 'Editar Persona' },
  deleteButton: { label: 'Eliminar' },
  editButton: { label: 'Editar' },
  submitButton1: { label: 'Listo' },
  submitButton2: { label: 'Crear' },
  submitButton3: { label: 'Actualizar' },
  name: { label: 'Tu nombre' },
  gender: { label: 'Género' },
  avatar: { label: 'Avatar de la persona' },
  default: { label: 'Predeterminada' },
  prompt: {
    label: 'Sobre mí',
    placeholder: 'Escribe todo lo que quieras que el personaje sepa de ti.',
    age: 'Edad',
    appearance: 'Apariencia',
    personality: 'Personalidad',
  },
  setDefault: 'Predeterminada en todos los chats',
} satisfies Namespace<'persona'>;
