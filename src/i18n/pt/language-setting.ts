/*
 * Supplies the Portuguese text for picking a language, including the prompt for a missing choice
 * and the success message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Configuração de idioma' },
  submitButton: { label: 'Confirmar' },
  languageError: 'Selecione um idioma',
  languageChangeSuccess: 'Idioma atualizado',
} satisfies Namespace<'languageSetting'>;
