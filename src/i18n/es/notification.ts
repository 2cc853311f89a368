/*
 * Supplies the Spanish text for the notification list and for the rewards claimed from it. Each
 * reward kind has a before and an after message plus a popup for the claim, so the text shown
 * depends on how far the reward has got.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels begin with a space because they continue a line that starts with what was
 * added to the account; trimming it would run the two together. Tab values are capitalised codes,
 * so "All" and "all" would not match.
 */
export default {
  pageTitle: { label: 'Notificaciones' },
  empty: { label: 'Aquí no hay notificaciones' },
  tabs: [
    { label: 'Todas', value: 'All' },
    { label: 'Favoritos', value: 'Favorites' },
    { label: 'Seguidores', value: 'Followers' },
    { label: 'Sistema', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: '¡Felicidades! Tu personaje ha sido seleccionado como Recomendado!',
      after:
        'Muchas gracias por crear un personaje tan genial. Nos encantan su personalidad y su estilo, ¡y seguro que a los demás usuarios también!',
      popup: {
        title: 'Recompensa reclamada',
        label: ` se han agregado a tu cuenta.
Gracias por tu creatividad. ¡Esperamos que sigas creando personajes increíbles!`,
      },
    },
    share_post: {
      before: '¡Felicidades! ¡La publicación que enviaste ha sido aprobada!',
      after: '',
      popup: {
        title: 'Recompensa reclamada',
        label: ` se han agregado a tu cuenta.
Gracias por tu creatividad. ¡Esperamos que sigas creando publicaciones increíbles!`,
      },
    },
    name: 'Nombre',
    reward: 'Recompensa',
    views: 'Vistas',
    link: 'Enlace',
    discord: { label1: 'Chatea con los desarrolladores de Kivotalk', label2: 'Únete a nuestro Discord' },
    btn: { claimed: 'Reclamado', claimReward: 'Reclamar recompensa', gotIt: 'Entendido' },
  },
  viewDetails: 'Ver detalles',
} satisfies Namespace<'notification'>;
