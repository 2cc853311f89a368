/*
 * Polish texts for editing the user's profile, together with the outcomes of redeeming a code.
 */
import type { Namespace } from '../texts';

/**
 * The four giftCode errors keep invalid, already used, expired and exhausted codes apart, so each
 * needs its own wording. fieldMaxLength says "fewer than": with length 21 it allows at most 20
 * characters.
 */
export default {
  pageTitle: { label: 'Edytuj Profil' },
  avatar: { label: 'Awatar' },
  gender: { label: 'Jak się do Ciebie zwracać?' },
  submitButton: { label: 'Zapisz' },
  nickname: { label: 'Nazwa Użytkownika', placeholder: 'Twoje imię' },
  introduction: { label: 'Wprowadzenie', placeholder: 'Ten tekst pojawi się w Twoim profilu.' },
  giftCode: {
    invalidCodeError: 'Kod jest nieprawidłowy.',
    alreadyUsedError: 'Kod został już wykorzystany.',
    expiredError: 'Kod wygasł.',
    limitError: 'Limit użyć kodu został wyczerpany.',
    successToast: 'Kod został zrealizowany.',
  },
  fieldMaxLength: '%{field} musi być mniej niż %{length} znaków.',
} satisfies Namespace<'editProfile'>;
