/*
 * Indonesian texts for listing, creating and editing personas. The three submit labels mean done,
 * create and update, so they are not interchangeable; `default.label` is a short tag, while
 * `setDefault` spells out that the choice covers all chats.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Persona Saya' },
  createTitle: { label: 'Buat Persona' },
  editTitle: { label: 'Edit Persona' },
  deleteButton: { label: 'Hapus' },
  editButton: { label: 'Ubah' },
  submitButton1: { label: 'Selesai' },
  submitButton2: { label: 'Buat' },
  submitButton3: { label: 'Perbarui' },
  name: { label: 'Nama Anda' },
  gender: { label: 'Jenis Kelamin' },
  avatar: { label: 'Avatar Persona' },
  default: { label: 'Default' },
  prompt: {
    label: 'Tentang Saya',
    placeholder: 'Tuliskan apa saja yang perlu diketahui karakter tentang Anda.',
    age: 'Umur',
    appearance: 'Penampilan',
    personality: 'Personalitas',
  },
  setDefault: 'Default untuk semua obrolan',
} satisfies Namespace<'persona'>;
