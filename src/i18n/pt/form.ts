/*
 * Supplies the Portuguese title, submit label and required-fields message for a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formulário' },
  submitButton: { label: 'Enviar' },
  errorToast1: 'Por favor, preencha todos os campos obrigatórios.',
} satisfies Namespace<'form'>;
