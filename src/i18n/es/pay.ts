/*
 * Provides the Spanish text for buying hearts: purchase errors, payments still under way, and the
 * top-up event with its rules.
 */
import type { Namespace } from '../texts';

/**
 * heartsWillFollow and paymentOpen cover different states: in the first the user has paid and must
 * not pay again, in the second the order is still unpaid. The event period is typed into
 * rules.content but passed to eventDuration as %{range}, so a new event needs both brought into
 * line.
 */
export default {
  billingUnavailable: {
    title: 'Compra no disponible',
    content: 'Actualiza Google Play Store a la última versión e inténtalo de nuevo.',
  },
  iapNotAvailable: {
    title: 'Error en la compra',
    content: 'Revisa tu conexión o la configuración de tu dispositivo.',
  },
  heartsWillFollow: {
    title: 'Pago recibido',
    content: 'Recibirás tus corazones en cuanto se confirme. No hace falta que vuelvas a pagar.',
  },
  paymentOpen: {
    title: 'Pago pendiente',
    content: 'Este pedido aún no está pagado. Recibirás tus corazones cuando se complete el pago.',
  },
  waitsForAnotherAccount:
    'Este paquete está pendiente para otra cuenta en este dispositivo. Por favor, elige otro.',
  rules: {
    title: 'Reglas del Evento de Recarga Acumulada',
    content: `1. Periodo del evento: 13 de febrero de 2026 – 25 de febrero de 2026.
2. Solo los “Hearts” que compres cuentan para el total acumulado. Los “Hearts” extra de la oferta “100% MORE” o de otras promociones no cuentan.
3. Las compras del Pase Mensual no cuentan.
4. Cada recompensa solo se puede reclamar una vez.`,
    button: 'Entendido',
  },
  watchAds: 'Ver anuncios',
  eventDuration: 'Duración del evento:%{range}',
  bigMore: 'GRAN OFERTA %{rate}',
  topUpEvent: 'Evento de Recarga Acumulada',
  totalTopUp: 'Próxima recompensa en',
  claimBtn: 'Reclamar',
} satisfies Namespace<'pay'>;
