/*
 * Supplies the Polish texts for the discovery page and its character and creator rankings: tabs,
 * period filters, the update schedule and the ranking rules. The explanatory texts describe the
 * same choices the tab lists offer, so labels and explanations have to be edited together.
 */
import type { Namespace } from '../texts';

/**
 * popupBanner.label1 to label4 follow the order of cate1.items: all, day, week, month. Points 2 to
 * 4 of rankRules quote the cate3 labels, so renaming a tab means renaming it there too. Chats with
 * private characters do not count towards a creator's rank. The indentation inside the rankRules
 * template literal is part of the string, so reformatting those lines changes the text.
 */
export default {
  home_tabs3: [
    { label: '👣 Obserwowane', value: 'following' },
    { label: '👍 Polecane', value: 'recommend' },
    { label: '🔥 Popularne', value: 'popular' },
  ],
  cate3: [
    { label: 'Wszystko', value: 'total_msg' },
    { label: 'Na czasie', value: 'week_msg' },
    { label: 'Obserwujący', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Postać', value: 'character' },
    { label: 'Twórca', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Wszystkie', value: 'all' },
      { label: 'Dziś', value: 'day' },
      { label: 'Tydzień', value: 'week' },
      { label: 'Miesiąc', value: 'month' },
    ],
  },
  empty: { label: 'Nie znaleziono postaci, której szukasz.', btnTxt: 'Stwórz ją' },
  popupBanner: {
    title: 'Harmonogram aktualizacji',
    label1: 'Wszystkie: aktualizacja co 3 miesiące, 1-go dnia miesiąca o 11:00 (czas JST)',
    label2: 'Dziś: aktualizacja codziennie o 11:00 (czas JST)',
    label3: 'Tydzień: aktualizacja w każdy poniedziałek o 11:00 (czas JST)',
    label4: 'Miesiąc: aktualizacja 1-go dnia każdego miesiąca o 11:00 (czas JST)',
  },
  rankRules: {
    title: 'Zasady rankingów twórców',
    content: `1. Są trzy rankingi twórców: Wszystko, Na czasie i Obserwujący.

      2. Wszystko: aktualizowany codziennie o 11:00 (czasu tokijskiego). Obejmuje 20 najlepszych twórców według łącznej liczby czatów z ich postaciami przed aktualizacją.

      3. Na czasie: aktualizowany codziennie o 11:00 (czasu tokijskiego). Obejmuje 20 najlepszych twórców według przyrostu liczby czatów z ich postaciami w ciągu ostatniego dnia.

      4. Obserwujący: aktualizowany codziennie o 11:00 (czasu tokijskiego). Obejmuje 20 najlepszych twórców według liczby obserwujących.

      5. Liczą się tylko czaty z publicznymi postaciami.`,
  },
  nofollowData: 'Nic tu jeszcze nie ma. Obserwuj więcej twórców!',
  foryou: 'Dla Ciebie',
  chat: 'Czaty',
  characters: 'Postacie',
  followers: 'Obserwujący',
} satisfies Namespace<'square'>;
