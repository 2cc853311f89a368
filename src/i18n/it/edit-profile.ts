/*
 * Contains the Italian labels for editing a profile, together with the outcome messages for
 * redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength takes both a field name and a number: "Soprannome" with 20 reads "Soprannome deve
 * essere meno di 20 caratteri."
 */
export default {
  pageTitle: { label: 'Profilo' },
  avatar: { label: 'Avatar' },
  gender: { label: 'Come vuoi essere chiamato?' },
  submitButton: { label: 'Salva' },
  nickname: { label: 'Soprannome', placeholder: 'Il tuo nome' },
  introduction: { label: 'Introduzione', placeholder: 'Comparirà nel tuo profilo.' },
  giftCode: {
    invalidCodeError: 'Il codice non è valido.',
    alreadyUsedError: 'Il codice è già stato utilizzato.',
    expiredError: 'Il codice è scaduto.',
    limitError: 'Il codice ha raggiunto il limite di utilizzi.',
    successToast: 'Il codice è stato riscattato.',
  },
  fieldMaxLength: '%{field} deve essere meno di %{length} caratteri.',
} satisfies Namespace<'editProfile'>;
