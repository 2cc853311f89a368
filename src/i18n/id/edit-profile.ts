/*
 * Indonesian labels for the profile form and the outcomes of redeeming a gift code.
 * `fieldMaxLength` is worded strictly: with `%{length}` at 20, it asks for fewer than 20
 * characters, and `%{field}` takes the field's name.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Profil' },
  avatar: { label: 'Avatar' },
  gender: { label: 'Bagaimana Anda ingin disebut?' },
  submitButton: { label: 'Simpan' },
  nickname: { label: 'Nama Panggilan', placeholder: 'Nama Anda' },
  introduction: { label: 'Perkenalan', placeholder: 'Ini akan ditampilkan di profil Anda.' },
  giftCode: {
    invalidCodeError: 'Kode tidak valid.',
    alreadyUsedError: 'Kode sudah pernah digunakan.',
    expiredError: 'Kode sudah kedaluwarsa.',
    limitError: 'Kode sudah mencapai batas penggunaan.',
    successToast: 'Kode berhasil digunakan.',
  },
  fieldMaxLength: '%{field} harus kurang dari %{length} karakter.',
} satisfies Namespace<'editProfile'>;
