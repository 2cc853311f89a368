/*
 * Holds the German labels for editing a profile, along with the replies to redeeming a gift code:
 * four distinct failures and one success.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength serves several fields through its tokens: with "Spitzname" and 20 it reads
 * "Spitzname muss kürzer als 20 Zeichen sein."
 */
export default {
  pageTitle: { label: 'Profil' },
  avatar: { label: 'Avatar' },
  gender: { label: 'Wie möchtest du angesprochen werden?' },
  submitButton: { label: 'Speichern' },
  nickname: { label: 'Spitzname', placeholder: 'Dein Name' },
  introduction: { label: 'Vorstellung', placeholder: 'Dieser Text erscheint in deinem Profil.' },
  giftCode: {
    invalidCodeError: 'Der Code ist ungültig.',
    alreadyUsedError: 'Der Code wurde bereits eingelöst.',
    expiredError: 'Der Code ist abgelaufen.',
    limitError: 'Der Code hat sein Einlöselimit erreicht.',
    successToast: 'Sie haben den Code erfolgreich eingelöst.',
  },
  fieldMaxLength: '%{field} muss kürzer als %{length} Zeichen sein.',
} satisfies Namespace<'editProfile'>;
