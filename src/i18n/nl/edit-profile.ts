/*
 * Holds the Dutch labels for the profile form, plus the messages for redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength is worded strictly: with %{length} at 20 it tells the user that 19 characters is
 * the most allowed.
 */
export default {
  pageTitle: { label: 'Profiel' },
  avatar: { label: 'Avatar' },
  gender: { label: 'Hoe wil je aangesproken worden?' },
  submitButton: { label: 'Opslaan' },
  nickname: { label: 'Bijnaam', placeholder: 'Je Naam' },
  introduction: { label: 'Introductie', placeholder: 'Dit komt op je profiel te staan.' },
  giftCode: {
    invalidCodeError: 'De cadeaucode is ongeldig.',
    alreadyUsedError: 'De cadeaucode is al gebruikt.',
    expiredError: 'De cadeaucode is verlopen.',
    limitError: 'De limiet van de cadeaucode is bereikt.',
    successToast: 'De cadeaucode is ingewisseld.',
  },
  fieldMaxLength: '%{field} moet korter zijn dan %{length} tekens.',
} satisfies Namespace<'editProfile'>;
