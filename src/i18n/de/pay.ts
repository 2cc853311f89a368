/*
 * Supplies the German wording for purchases, from store errors and pending payments to the top-up
 * event. heartsWillFollow is for money already received, hence its advice not to pay again;
 * paymentOpen is for an order still unpaid.
 */
import type { Namespace } from '../texts';

/**
 * The event period is written out in rules.content, whereas eventDuration takes it as %{range}, so
 * a new event means editing the rules here too. The percent sign in "100%MORE" has no brace after
 * it and is plain text. bigMore adds no percent sign itself: a rate of "50%" gives "MEGA-DEAL
 * 50%".
 */
export default {
  billingUnavailable: {
    title: 'Kauf nicht möglich',
    content: 'Bitte aktualisiere den Google Play Store auf die neueste Version und versuche es erneut.',
  },
  iapNotAvailable: {
    title: 'Kauf fehlgeschlagen',
    content: 'Bitte prüfe deine Verbindung oder deine Geräteeinstellungen.',
  },
  heartsWillFollow: {
    title: 'Zahlung eingegangen',
    content:
      'Du erhältst deine Herzen, sobald die Zahlung bestätigt ist. Du musst nicht noch einmal bezahlen.',
  },
  paymentOpen: {
    title: 'Zahlung noch offen',
    content:
      'Diese Bestellung ist noch nicht bezahlt. Du erhältst deine Herzen, sobald die Zahlung erfolgt ist.',
  },
  waitsForAnotherAccount:
    'Dieses Paket ist auf diesem Gerät für ein anderes Konto vorgemerkt. Bitte wähle ein anderes Paket.',
  rules: {
    title: 'Regeln des Auflade-Events',
    content: `1. Eventzeitraum: 13. Februar 2026 – 25. Februar 2026.
2. Zur Gesamtsumme zählen nur „Hearts“, die du tatsächlich kaufst. Als Bonus erhaltene „Hearts“ aus dem Angebot „100%MORE“ oder anderen Aktionen zählen nicht.
3. Käufe des Monatspasses zählen nicht.
4. Jede Belohnung kann nur einmal abgeholt werden.`,
    button: 'Verstanden',
  },
  watchAds: 'Werbung ansehen',
  eventDuration: 'Eventzeitraum:%{range}',
  bigMore: 'MEGA-DEAL %{rate}',
  topUpEvent: 'Auflade-Event',
  totalTopUp: 'Bis zur Belohnung',
  claimBtn: 'Abholen',
} satisfies Namespace<'pay'>;
