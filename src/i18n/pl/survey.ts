/*
 * Polish texts for sending feedback: the message, an attachment, its category and how to reach the
 * user.
 */
import type { Namespace } from '../texts';

/**
 * The yes and no options in tabs answer the feedback question about wanting a reply, while tab2s
 * sorts the message by topic. Values stay in English as stable keys.
 */
export default {
  pageTitle: { label: 'Opinia' },
  info: { label: 'Twoje dane kontaktowe' },
  submitButton: { label: 'Wyślij' },
  attachment: { label: 'Załącznik' },
  reason: {
    label: 'Co chcesz nam przekazać?',
    placeholder: 'Wpisz tutaj swoją opinię — Twoje zdanie wiele dla nas znaczy! 🌟',
  },
  feedback: {
    label: 'Czy oczekujesz odpowiedzi od Kivotalk?',
    placeholder: 'Jak możemy się z Tobą skontaktować (discord/email/inne)',
  },
  tabs: [
    { label: 'Tak', value: 'yes' },
    { label: 'Nie', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Błędy', value: 'bugs' },
    { label: '🙋Sugestia', value: 'suggestion' },
    { label: 'Inne', value: 'others' },
    { label: 'Subskrypcja', value: 'subscription' },
  ],
  errorToast1: 'Proszę wypełnić wszystkie wymagane pola.',
} satisfies Namespace<'survey'>;
