/*
 * Supplies the Portuguese labels for the account settings, covering account details, app version,
 * gender preference and account deletion. Each entry is an object with a label, so the rows can be
 * read the same way.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Configuração da conta' },
  email: { label: 'Endereço de e-mail' },
  userId: { label: 'ID de usuário' },
  userName: { label: 'Nome de usuário' },
  delete: { label: 'Excluir conta' },
  version: { label: 'Versão do aplicativo' },
  age: { label: 'Idade' },
  genderPreference: { label: 'Preferência de gênero' },
} satisfies Namespace<'settings'>;
