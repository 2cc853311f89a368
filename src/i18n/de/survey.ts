/*
 * Supplies the German wording for the feedback form, including contact details, an attachment and
 * the required-fields error.
 */
import type { Namespace } from '../texts';

/**
 * tabs holds yes and no, the answers that fit the question in feedback.label; tab2s holds the
 * topic of the message. Their values stay English, so "Vorschlag" yields "suggestion".
 */
export default {
  pageTitle: { label: 'Feedback' },
  info: { label: 'Ihre Kontaktdaten' },
  submitButton: { label: 'Absenden' },
  attachment: { label: 'Anhang' },
  reason: {
    label: 'Was möchten Sie uns mitteilen?',
    placeholder: 'Schreiben Sie hier Ihr Feedback – Ihre Meinung bedeutet uns viel! 🌟',
  },
  feedback: {
    label: 'Wünschen Sie eine Antwort von Kivotalk?',
    placeholder: 'Wie erreichen wir Sie? (Discord/E-Mail/Sonstiges)',
  },
  tabs: [
    { label: 'Ja', value: 'yes' },
    { label: 'Nein', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bugs', value: 'bugs' },
    { label: '🙋Vorschlag', value: 'suggestion' },
    { label: 'Sonstiges', value: 'others' },
    { label: 'Abo', value: 'subscription' },
  ],
  errorToast1: 'Bitte füllen Sie alle Pflichtfelder aus.',
} satisfies Namespace<'survey'>;
