/*
 * Gives the Spanish title, button and missing-fields message for a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formulario' },
  submitButton: { label: 'Enviar' },
  errorToast1: 'Por favor, complete todos los campos requeridos.',
} satisfies Namespace<'form'>;
