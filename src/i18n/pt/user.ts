/*
 * Supplies the Portuguese texts of a user page, from the block dialog to the notice for a banned
 * user.
 */
import type { Namespace } from '../texts';

/**
 * A tab's value is a code and must equal the English one.
 */
export default {
  pageTitle: { label: 'Usuário' },
  follower: { label: 'Seguidores' },
  tabs: [{ label: 'characters', value: 'role-created' }],
  block: {
    label: 'Bloquear',
    title: 'Bloquear este usuário?',
    content:
      'Tem certeza que deseja bloquear este usuário? Você não verá mais nenhum conteúdo criado por ele.',
    button1: 'Cancelar',
    button2: 'Sim',
  },
  userBanned:
    'Este usuário foi banido permanentemente por criar um personagem que viola as diretrizes da comunidade.',
  showBtn: 'Mostrar',
  hideBtn: 'Ocultar',
} satisfies Namespace<'user'>;
