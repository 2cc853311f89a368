/*
 * Supplies the Dutch texts for buying hearts: purchase failures, payments still in progress, and a
 * top-up event with its rules. heartsWillFollow tells the user not to pay again, whereas
 * paymentOpen says the order is still unpaid, so mixing them up would mislead the buyer.
 */
import type { Namespace } from '../texts';

/**
 * The event period is typed into rules.content, while eventDuration takes it from %{range}; update
 * both for a new event. The percent sign in "100%MORE" has no brace after it, so it is not a
 * token.
 */
export default {
  billingUnavailable: {
    title: 'Aankoop niet mogelijk',
    content: 'Werk de Google Play Store bij naar de nieuwste versie en probeer het opnieuw.',
  },
  iapNotAvailable: {
    title: 'Aankoop mislukt',
    content: 'Controleer je netwerk of de instellingen van je apparaat.',
  },
  heartsWillFollow: {
    title: 'Betaling ontvangen',
    content: 'Je krijgt je harten zodra de betaling is bevestigd. Je hoeft niet opnieuw te betalen.',
  },
  paymentOpen: {
    title: 'Betaling staat nog open',
    content: 'Deze bestelling is nog niet betaald. Je krijgt je harten zodra de betaling rond is.',
  },
  waitsForAnotherAccount:
    'Dit pakket staat klaar voor een ander account op dit apparaat. Kies een ander pakket.',
  rules: {
    title: 'Regels van het cumulatieve opwaardeerevenement',
    content: `1. Looptijd: 13 februari 2026 – 25 februari 2026.
2. Alleen "Hearts" die je echt koopt, tellen mee voor het totaal. Extra "Hearts" uit de aanbieding "100%MORE" of andere acties tellen niet mee.
3. Maandabonnementen tellen niet mee.
4. Elke beloning kan maar één keer worden geclaimd.`,
    button: 'Begrepen',
  },
  watchAds: 'Advertenties kijken',
  eventDuration: 'Looptijd: %{range}',
  bigMore: 'MEGADEAL %{rate}',
  topUpEvent: 'Cumulatieve opwaardeerevenement',
  totalTopUp: 'Tot volgende beloning',
  claimBtn: 'Claimen',
} satisfies Namespace<'pay'>;
