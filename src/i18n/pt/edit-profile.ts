/*
 * Supplies the Portuguese labels for the profile form, together with the results of redeeming a
 * gift code.
 */
import type { Namespace } from '../texts';

/**
 * The four giftCode errors separate an unknown code, one already used, one past its time and one
 * that reached its usage limit, so keep their wordings distinct. With field "Apelido" and length
 * 20, fieldMaxLength becomes "Apelido deve ter menos de 20 caracteres."
 */
export default {
  pageTitle: { label: 'Perfil' },
  avatar: { label: 'Avatar' },
  gender: { label: 'Como você quer ser chamado?' },
  submitButton: { label: 'Salvar' },
  nickname: { label: 'Apelido', placeholder: 'Seu Nome' },
  introduction: { label: 'Apresentação', placeholder: 'Este texto aparecerá no seu perfil.' },
  giftCode: {
    invalidCodeError: 'O código é inválido.',
    alreadyUsedError: 'O código já foi usado.',
    expiredError: 'O código expirou.',
    limitError: 'O código atingiu o limite de usos.',
    successToast: 'Código resgatado com sucesso.',
  },
  fieldMaxLength: '%{field} deve ter menos de %{length} caracteres.',
} satisfies Namespace<'editProfile'>;
