/*
 * Holds the Indonesian labels of the account settings page, each wrapped in an object with a label
 * field, and is checked against the settings namespace at compile time.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Pengaturan Akun' },
  email: { label: 'Alamat Email' },
  userId: { label: 'ID Pengguna' },
  userName: { label: 'Nama Pengguna' },
  delete: { label: 'Hapus Akun' },
  version: { label: 'Versi Aplikasi' },
  age: { label: 'Umur' },
  genderPreference: { label: 'Preferensi Jenis Kelamin' },
} satisfies Namespace<'settings'>;
