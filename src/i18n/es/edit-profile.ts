/*
 * Gives the Spanish text for editing a profile and for the outcomes of redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength says "fewer than", so a length of 20 tells the user that 19 characters is the
 * most allowed.
 */
export default {
  pageTitle: { label: 'Perfil' },
  avatar: { label: 'Avatar' },
  gender: { label: '¿Cómo quieres que se refieran a ti?' },
  submitButton: { label: 'Guardar' },
  nickname: { label: 'Apodo', placeholder: 'Tu nombre' },
  introduction: { label: 'Introducción', placeholder: 'Esto se mostrará en tu perfil.' },
  giftCode: {
    invalidCodeError: 'El código no es válido.',
    alreadyUsedError: 'El código ya se ha usado.',
    expiredError: 'El código ha caducado.',
    limitError: 'El código ha alcanzado su límite de usos.',
    successToast: 'El código se ha canjeado con éxito.',
  },
  fieldMaxLength: '%{field} debe tener menos de %{length} caracteres.',
} satisfies Namespace<'editProfile'>;
