/*
 * Supplies the Portuguese text for the feedback form: what the user wants to say, its category, an
 * optional reply and contact details.
 */
import type { Namespace } from '../texts';

/**
 * The tabs list answers the yes or no question in feedback.label, while tab2s sorts the message by
 * kind. Their values are identifiers independent of the translated label, so "Sugestão" remains
 * 'suggestion'.
 */
export default {
  pageTitle: { label: 'Feedback' },
  info: { label: 'Seus dados de contato' },
  submitButton: { label: 'Enviar' },
  attachment: { label: 'Anexo' },
  reason: {
    label: 'O que você quer nos dizer?',
    placeholder: 'Digite seu feedback aqui - sua opinião vale muito para nós! 🌟',
  },
  feedback: {
    label: 'Você precisa de uma resposta do Kivotalk?',
    placeholder: 'Como podemos falar com você? (Discord/email/outros)',
  },
  tabs: [
    { label: 'Sim', value: 'yes' },
    { label: 'Não', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bugs', value: 'bugs' },
    { label: '🙋Sugestão', value: 'suggestion' },
    { label: 'Outros', value: 'others' },
    { label: 'Assinatura', value: 'subscription' },
  ],
  errorToast1: 'Por favor, preencha todos os campos obrigatórios.',
} satisfies Namespace<'survey'>;
