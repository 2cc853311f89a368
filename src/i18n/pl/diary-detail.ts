/*
 * Supplies the Polish texts of the diary feature: unlocking a day, the three diary kinds, the
 * titles per relationship stage and the full rules. The object is plain data with no logic, and
 * satisfies checks it against the diaryDetail namespace at compile time while keeping its own
 * inferred type. The rules pair each label_N1 heading with the content_N1 body of the same number.
 */
import type { Namespace } from '../texts';

/**
 * Keep %{MYCODE} and %{char} exactly as written, since they mark where a value goes in. The crush,
 * lover and partner titles follow the three stages named in content_31. By content_11, 6 messages
 * on the previous day qualify a character for the free diary and 5 do not, while content_21 asks
 * for just 1 before a paid unlock. If A got 12 messages and B got 8, and A's diary is already paid
 * for, content_51 gives the free one to B. The price of 20 hearts is written out in both
 * content_21 and content_51, so change them together.
 */
export default {
  pageTitle: { title: '%{MYCODE} Dziennik' },
  button: { label: 'Rozpocznij czat' },
  unlockDiary: {
    title: 'Odblokuj Dziennik',
    content: 'Czy na pewno chcesz odblokować dziennik z tego dnia?',
    button: 'Odblokuj',
  },
  diaryConfig: {
    crush: 'Dziennik %{char}——The Unspoken HeartBeat',
    lover: 'Dziennik %{char}——A Paired Heartbeat',
    partner: 'Dziennik %{char}——Days Woven Together',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Zablokowany dziennik',
      label: 'Powstaje z codziennych rozmów, ale przed przeczytaniem trzeba go odblokować.',
    },
    {
      id: 2,
      title: 'Zwykły dziennik',
      label: 'Zdobywasz go w codziennych rozmowach i możesz przeczytać od razu.',
    },
    {
      id: 3,
      title: 'Specjalny dziennik',
      label: 'Rzadki dziennik, który odblokowuje się wraz ze wzrostem poziomu uczuć.',
    },
  ],
  diaryRules: {
    title: 'Zasady dziennika',
    label_11: '1. Jak powstają dzienniki',
    content_11: `Codziennie otrzymujesz jeden darmowy dziennik od postaci, do której dzień wcześniej wysłałeś(-aś) więcej niż 5 wiadomości.
- Czas: dziennik powstaje codziennie między 10:00 a 12:00. Damy Ci znać, gdy będzie gotowy.
- Kolejność: pierwszeństwo ma postać, do której wysłałeś(-aś) najwięcej wiadomości.`,
    label_21: '2. Jak odblokować dziennik',
    content_21: `- Sposób: wybierz w kalendarzu zablokowaną datę i odblokuj dziennik z tego dnia za 20 serc.
- Warunek: dzień przed tą datą postać dostała od Ciebie co najmniej 1 wiadomość.
- Limit czasu: brak. Dziennik możesz odblokować w dowolnej chwili.`,
    label_31: '3. Specjalne dzienniki',
    content_31:
      'Specjalne dzienniki pojawiają się, gdy twoja relacja z postacią się pogłębia. Są trzy etapy: zauroczony → ukochany → partner. Rozmawiaj dalej, aby osiągnąć kolejny!',
    label_41: '4. Dzienniki specjalne a zwykłe',
    content_41: `- Ten sam dzień: jeśli danego dnia powstaje specjalny dziennik, zastępuje on zwykły.
- Już odblokowany: wcześniejsze odblokowanie zwykłego dziennika nie odbiera Ci szansy na specjalny.`,
    label_51: '5. Dzienniki darmowe a płatne',
    content_51: `- Następna postać: jeśli już zapłaciłeś(-aś) za dziennik pierwszej postaci, darmowy napisze ta, do której wysłałeś(-aś) drugą co do wielkości liczbę wiadomości, i tak dalej.
- Brak darmowego dziennika: jeśli zapłaciłeś(-aś) za dzienniki wszystkich tych postaci, tego dnia darmowy dziennik nie powstanie.
- Więcej dzienników: poza jednym darmowym każdy kolejny dziennik kosztuje 20 serc.`,
  },
  nodiary: '%{MYCODE} nie napisał dziennika dzisiaj.',
  congratulations: 'Gratulacje!',
  check: 'Sprawdź',
  diaryUnlocked: 'Dziennik odblokowany.',
  diaryLockedFaild: 'Nie udało się odblokować dziennika. Spróbuj ponownie.',
  typeDiary: 'Rodzaje dzienników',
  specialDiaryTips: 'Pozostawiłem specjalny dziennik dla Ciebie.',
} satisfies Namespace<'diaryDetail'>;
