/*
 * Supplies the French text for buying hearts and for a top-up event. The purchase messages keep
 * apart a payment that was received but not yet credited, where the user is told not to pay again,
 * and an order still unpaid.
 */
import type { Namespace } from '../texts';

/**
 * Only purchased hearts count towards the event total, so buying 500 with a bonus of 500 adds 500.
 * The rules spell out the event period, whereas eventDuration receives it through %{range}; a new
 * event needs both to agree.
 */
export default {
  billingUnavailable: {
    title: 'Achat indisponible',
    content: 'Veuillez installer la dernière version du Google Play Store, puis réessayer.',
  },
  iapNotAvailable: {
    title: 'Échec de l’achat',
    content: 'Veuillez vérifier votre connexion ou les paramètres de votre appareil.',
  },
  heartsWillFollow: {
    title: 'Paiement reçu',
    content: 'Vos Cœurs seront crédités dès sa confirmation. Inutile de payer à nouveau.',
  },
  paymentOpen: {
    title: 'Paiement en attente',
    content: 'Cette commande n’est pas encore réglée. Vous recevrez vos Cœurs une fois le paiement effectué.',
  },
  waitsForAnotherAccount:
    'Ce pack est en attente pour un autre compte sur cet appareil. Veuillez choisir un autre pack.',
  rules: {
    title: 'Règles de l’événement de recharge cumulée',
    content: `1. Période de l’événement : du 13 février 2026 au 25 février 2026.
2. Seuls les « Hearts » réellement achetés comptent dans le total cumulé. Les « Hearts » bonus de l’offre « 100 % EN PLUS » ou d’autres promotions ne comptent pas.
3. Les achats de pass mensuel ne comptent pas.
4. Chaque récompense ne peut être réclamée qu’une seule fois.`,
    button: 'Compris',
  },
  watchAds: 'Voir des pubs',
  eventDuration: 'Durée de l’événement:%{range}',
  bigMore: 'PROMO %{rate}',
  topUpEvent: 'Événement de recharge cumulée',
  totalTopUp: 'Récompense dans',
  claimBtn: 'Réclamer',
} satisfies Namespace<'pay'>;
