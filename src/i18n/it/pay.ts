/*
 * Contains the Italian texts for buying hearts: store failures, payments still in progress, and
 * the cumulative top-up event with its rules.
 */
import type { Namespace } from '../texts';

/**
 * Keep heartsWillFollow and paymentOpen distinct: the first says the payment has arrived and must
 * not be repeated, the second that the order is still unpaid. Under the event rules, buying 100
 * Hearts with a 100% bonus adds only 100 to the total. The period in rules.content is fixed text,
 * while eventDuration receives %{range}, so a new event means updating both sources.
 */
export default {
  billingUnavailable: {
    title: 'Acquisto non disponibile',
    content: 'Per favore aggiorna Google Play Store all’ultima versione e riprova.',
  },
  iapNotAvailable: {
    title: 'Acquisto non riuscito',
    content: 'Per favore controlla la connessione o le impostazioni del dispositivo.',
  },
  heartsWillFollow: {
    title: 'Pagamento ricevuto',
    content: 'Riceverai i tuoi cuori non appena sarà confermato. Non serve pagare di nuovo.',
  },
  paymentOpen: {
    title: 'Pagamento in sospeso',
    content: 'Questo ordine non è ancora stato pagato. Riceverai i tuoi cuori a pagamento avvenuto.',
  },
  waitsForAnotherAccount:
    'Questo pacchetto è in sospeso per un altro account su questo dispositivo. Per favore scegli un pacchetto diverso.',
  rules: {
    title: "Regole dell'Evento di ricarica cumulativa",
    content: `1. Periodo dell'evento: 13 febbraio 2026 – 25 febbraio 2026.
2. Nel totale contano solo gli "Hearts" effettivamente acquistati. Gli "Hearts" bonus dell'offerta "100% MORE" o di altre promozioni non contano.
3. Gli acquisti della Carta Mensile non contano.
4. Ogni ricompensa può essere riscattata una sola volta.`,
    button: 'Ho capito',
  },
  watchAds: 'Guarda annunci',
  eventDuration: "Durata dell'evento:%{range}",
  bigMore: 'OFFERTA %{rate}',
  topUpEvent: 'Evento di ricarica cumulativa',
  totalTopUp: 'Alla prossima ricompensa',
  claimBtn: 'Riscattare',
} satisfies Namespace<'pay'>;
