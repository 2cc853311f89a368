/*
 * Spanish texts for a creator profile, including the block confirmation and the notice for a
 * banned user.
 */
import type { Namespace } from '../texts';

/**
 * In block, button1 cancels and button2 confirms; swapping their texts would reverse what the user
 * agrees to.
 */
export default {
  pageTitle: { label: 'Creador' },
  follower: { label: 'Seguidores' },
  tabs: [{ label: 'personajes', value: 'role-created' }],
  block: {
    label: 'Bloquear',
    title: '¿Bloquear a este usuario?',
    content:
      '¿Estás seguro de querer bloquear a este usuario? Dejarás de ver todo el contenido que haya creado.',
    button1: 'Cancelar',
    button2: 'Sí',
  },
  userBanned:
    'Este usuario ha sido baneado de forma permanente por crear un personaje que infringe las guías de la comunidad.',
  showBtn: 'Mostrar',
  hideBtn: 'Ocultar',
} satisfies Namespace<'user'>;
