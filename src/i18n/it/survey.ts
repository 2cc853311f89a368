/*
 * Supplies the Italian text of a feedback form: field labels, placeholders, two sets of choices
 * and the message for missing required fields.
 */
import type { Namespace } from '../texts';

/**
 * Entries such as 'yes' and 'bugs' under value are identifiers, so they stay untranslated; the
 * label beside each one is the wording to edit.
 */
export default {
  pageTitle: { label: 'Feedback' },
  info: { label: 'I tuoi contatti' },
  submitButton: { label: 'Invia' },
  attachment: { label: 'Allegato' },
  reason: {
    label: 'Che cosa vuoi dirci?',
    placeholder: 'Scrivi qui il tuo feedback: la tua opinione conta molto per noi! 🌟',
  },
  feedback: {
    label: 'Vuoi ricevere una risposta da Kivotalk?',
    placeholder: 'Come possiamo contattarti? (Discord/email/altro)',
  },
  tabs: [
    { label: 'Sì', value: 'yes' },
    { label: 'No', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bug', value: 'bugs' },
    { label: '🙋Suggerimento', value: 'suggestion' },
    { label: 'Altro', value: 'others' },
    { label: 'Abbonamento', value: 'subscription' },
  ],
  errorToast1: 'Per favore compila tutti i campi obbligatori.',
} satisfies Namespace<'survey'>;
