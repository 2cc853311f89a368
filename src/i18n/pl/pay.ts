/*
 * Supplies the Polish texts for buying hearts: purchase problems, pending payments, the cumulative
 * top-up promotion and its rewards.
 */
import type { Namespace } from '../texts';

/**
 * heartsWillFollow and paymentOpen must not be swapped: the first tells a user who has paid to
 * wait and not pay again, the second says the order is still unpaid. By the rules, buying 100
 * hearts with 100 bonus hearts adds only 100 to the total. The event period is written out in
 * rules.content but enters eventDuration through %{range}, so a new event touches both.
 */
export default {
  billingUnavailable: {
    title: 'Zakup niedostępny',
    content: 'Zaktualizuj Google Play Store do najnowszej wersji i spróbuj ponownie.',
  },
  iapNotAvailable: {
    title: 'Zakup nie powiódł się',
    content: 'Sprawdź połączenie z siecią lub ustawienia urządzenia.',
  },
  heartsWillFollow: {
    title: 'Płatność otrzymana',
    content: 'Serca trafią do Ciebie, gdy tylko zostanie potwierdzona. Nie musisz płacić ponownie.',
  },
  paymentOpen: {
    title: 'Płatność w toku',
    content: 'To zamówienie nie jest jeszcze opłacone. Serca otrzymasz po dokonaniu płatności.',
  },
  waitsForAnotherAccount: 'Ten pakiet czeka na inne konto na tym urządzeniu. Wybierz inny pakiet.',
  rules: {
    title: 'Zasady promocji za sumę doładowań',
    content: `1. Okres trwania wydarzenia: 13 lutego 2026 – 25 lutego 2026.
2. Do sumy doładowań wliczają się tylko faktycznie kupione „Hearts”. Bonusowe „Hearts” z oferty „100% MORE” i innych promocji nie są wliczane.
3. Zakup Karty Miesięcznej nie jest wliczany.
4. Każdą nagrodę można odebrać tylko raz.`,
    button: 'Rozumiem',
  },
  watchAds: 'Obejrzyj reklamy',
  eventDuration: 'Okres trwania wydarzenia:%{range}',
  bigMore: 'PROMOCJA %{rate}',
  topUpEvent: 'Promocja za sumę doładowań',
  totalTopUp: 'Do nagrody',
  claimBtn: 'Odbierz',
} satisfies Namespace<'pay'>;
