/*
 * Gives the Spanish store and reward tab captions, with messages for a watched ad and for none
 * available.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Tienda', value: 'store' },
    { label: 'Recompensa', value: 'reward' },
  ],
  noAds: 'Lo sentimos, no hay anuncios disponibles en este momento',
  reward: { success: '¡Gracias por ver el anuncio! Ya tienes tus corazones.' },
} satisfies Namespace<'messages'>;
