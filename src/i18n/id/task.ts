/*
 * Indonesian invitation texts; %{MYCODE} must survive translation, because it marks where the code
 * goes.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'Masukkan Kode Undangan',
  shareInvitationLang:
    "Ayo bergabung di Kivotalk! Gunakan kode undangan saya %{MYCODE} untuk memulai, masukkan di halaman 'Edit Profil', dan mari bersenang-senang bersama!",
} satisfies Namespace<'task'>;
