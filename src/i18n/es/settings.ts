/*
 * Spanish labels for an account settings page. Every entry is a bare label, so the user's email,
 * ID, age and app version themselves must come from the code that shows them.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Configuración de la cuenta' },
  email: { label: 'Correo electrónico' },
  userId: { label: 'ID de usuario' },
  userName: { label: 'Nombre de usuario' },
  delete: { label: 'Eliminar cuenta' },
  version: { label: 'Versión de la aplicación' },
  age: { label: 'Edad' },
  genderPreference: { label: 'Preferencia de género' },
} satisfies Namespace<'settings'>;
