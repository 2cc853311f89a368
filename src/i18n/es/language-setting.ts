/*
 * Gives the Spanish text for choosing a language, including the messages for no choice and for
 * success.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Configuración de idioma' },
  submitButton: { label: 'Confirmar' },
  languageError: 'Debes elegir un idioma',
  languageChangeSuccess: 'Actualizado con éxito',
} satisfies Namespace<'languageSetting'>;
