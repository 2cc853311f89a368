/*
 * Holds the Dutch texts for a feedback form: the message, contact details, an attachment, and
 * whether a reply is wanted.
 */
import type { Namespace } from '../texts';

/**
 * tabs is the yes/no choice and tab2s the feedback category; their values are fixed identifiers,
 * so reword only the labels.
 */
export default {
  pageTitle: { label: 'Feedback' },
  info: { label: 'Je contactgegevens' },
  submitButton: { label: 'Versturen' },
  attachment: { label: 'Bijlage' },
  reason: {
    label: 'Wat wil je tegen ons zeggen?',
    placeholder: 'Schrijf hier je feedback - jouw input betekent veel voor ons! 🌟',
  },
  feedback: {
    label: 'Wil je antwoord van Kivotalk?',
    placeholder: 'Hoe kunnen we je bereiken? (Discord/e-mail/anders)',
  },
  tabs: [
    { label: 'Ja', value: 'yes' },
    { label: 'Nee', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bugs', value: 'bugs' },
    { label: '🙋Suggestie', value: 'suggestion' },
    { label: 'Anders', value: 'others' },
    { label: 'Abonnement', value: 'subscription' },
  ],
  errorToast1: 'Vul alle verplichte velden in.',
} satisfies Namespace<'survey'>;
