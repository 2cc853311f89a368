/*
 * Supplies the Polish wording for the screens where a user creates or edits a character: form
 * labels, placeholders, help popups, fill-in templates, toasts and confirmation dialogs. It is one
 * constant object with no logic. Groups such as basicSettings, opening_dialogue and personality
 * hold the texts of one part of the form, while short messages and button captions sit at the top
 * level. The import is type-only and disappears when compiled; it serves the satisfies check at
 * the end, which compares the object with the shape declared for 'ugc' and still keeps the
 * object's own inferred type.
 */
import type { Namespace } from '../texts';

/**
 * Translate labels, but leave values such as 'public' and 'private' alone, since they identify the
 * choice and not its wording. Backtick strings keep each line break and leading space, so their
 * continuation lines start at column zero; indenting them to match the code would put those spaces
 * into the text. In templates, value is the skeleton to fill in, with bracketed headings and, in
 * the detailed variants, dash lines beneath. Names inside %{...} are filled in at run time and
 * must stay as spelled: errorToastLength with field "Hasło" and length 50 reads "Hasło nie może
 * przekraczać 50 znaków".
 */
export default {
  pageEditTitle: { label: 'Zaktualizuj Postać' },
  pageCreateTitle: { label: 'Stwórz Postać' },
  basicSettings: {
    label: 'Podstawowe Ustawienia',
    name: { label: 'Imię', placeholder: 'Wpisz imię postaci' },
    avatar: {
      label: 'Awatar',
      popup_title: 'Awatar',
      popup_content: `
Wybierz do 9 obrazów awatara; jeden z nich możesz ustawić jako główny.
Prześlij je w odpowiedniej kolejności
Zalecane proporcje 1:1
Upewnij się, że przesyłane obrazy nie naruszają praw autorskich.`,
    },
    gender: { label: 'Płeć' },
    tag: { label: 'Tag', placeholder: '+ Dodaj Tag' },
    introduction: {
      label: 'Hasło',
      placeholder:
        'Napisz jedno zdanie, które oddaje istotę postaci albo chwilę przyspieszającą bicie serca.',
    },
    creator_note: {
      label: 'Notatka Twórcy',
      placeholder: 'Napisz, co Cię zainspirowało albo który model AI najlepiej pasuje do tej postaci.',
    },
    privacySetting: {
      label: 'Ustawienia Prywatności',
      tabs: [
        { label: 'Publiczna', value: 'public' },
        { label: 'Prywatna', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Ustawienia Prywatności',
      content: `Postacie publiczne mogą trafić do polecanych i otrzymać nagrodę w postaci 200 wiadomości.
Aby usunąć lub edytować polecaną postać, napisz e-mail do Kivotalk.`,
    },
  },
  public_info: {
    label: 'Informacje Publiczne',
    placeholder: 'Napisz wciągające wprowadzenie, z którego inni dowiedzą się, kim jest ta postać.',
    templates: [
      {
        label1: 'Profil Podstawowy',
        label2: 'Zwięzłe informacje i tagi, dzięki którym gracze od razu poznają postać.',
        value: `[Wzrost]:
[Zawód/Tożsamość]:
[Znak Zodiaku]:
[Cechy Wyglądu]:
[MBTI]:
[Urodziny]:
[Opis Świata Postaci]:
[Relacja Z Użytkownikiem]:`,
      },
      {
        label1: 'Profil Szczegółowy',
        label2: 'Od podstawowych danych po więzi: zbuduj wielowymiarową duszę swojej postaci.',
        value: `[Wiek]:
-Dokładny Wiek lub Przedział:
-Etap Życia:

[Zawód/Tożsamość]:
-Obecna Rola:
-Jak Się w Niej Widzi:

[Wzrost]:
-Wartość:
-Jakie Robi Wrażenie:

[Znak Zodiaku]:
-Znak:
-Cechy Typowe dla Znaku:

[Cechy Wyglądu]:
-Ogólny Wygląd:
-Pierwsze Wrażenie:
-Znaki Szczególne:

[MBTI]:
-Typ:
-Sposób Mówienia:

[Urodziny]:
-Data:
-Szczególne Znaczenie:

[Opis Świata Postaci]:
-Świat lub Epoka:
-Codzienne Otoczenie:
-Styl Życia:
-Ludzie Wokół:

[Relacja Z Użytkownikiem]:
-Obecna Relacja:
-Jak Spędzają Czas Razem:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Dialog Początkowy',
    backstory: {
      label: 'Tło Fabularne',
      placeholder:
        'Opisz czas, miejsce i emocje, dzięki którym pierwsze spotkanie będzie ekscytujące lub pełne napięcia.',
    },
    first_message: {
      label: 'Pierwsza Wiadomość',
      placeholder: 'Napisz pierwszą kwestię postaci, oddając jej niepowtarzalny styl.',
    },
    status_bar: {
      label: 'Status',
      placeholder: `Wypisz, co ma się pojawiać przy każdej wiadomości, na przykład:

Data: RRRR/MM/DD
Wewnętrzne myśli: o czym myśli postać
Strój: co postać ma na sobie`,
      label1: 'Przed Wiadomością',
      label2: 'Po Wiadomości',
      popup_title: 'Status',
      popup_content: `Dzięki paskowi statusu AI automatycznie dodaje informacje o sytuacji na końcu (lub na początku) każdej wiadomości, co poprawia spójność historii.
Możesz poprosić AI o śledzenie wirtualnego czasu, sekretów postaci lub zmian stroju.
Aby wyniki były stabilne, zamiast akapitów stosuj "format poleceń" i wyraźnie wskazuj, o kogo chodzi (np. Postać, Użytkownik).`,
    },
  },
  advanced_settings: {
    label: 'Ustawienia Zaawansowane',
    npc_label2: 'Drugoplanowi NPC',
    npc_btn: 'Nowy NPC',
    npc_label3: 'Wpisz imię NPC',
    npc_label4: 'Opisz cechy NPC i jego relację z główną postacią.',
    npc_name: 'Imię NPC',
    npc_content: 'NPC Content',
    npc_popup_title: 'Drugoplanowi NPC',
    npc_popup_content:
      'NPC to ważne postacie drugoplanowe. Mogą być najlepszymi przyjaciółmi, rywalami, wiernymi sługami lub tajemniczymi przewodnikami. Gdy określisz ich cechy, powstaną wciągające relacje między wieloma postaciami i konflikty pełne emocji.',
    other_info_label: 'Inne Informacje',
    other_info_btn: 'Nowa Informacja',
    info_label: 'Informacja',
    other_info_label2: 'Tytuł kategorii, którą chcesz dodać',
    other_info_label3: 'Podaj tutaj szczegółowe informacje.',
    other_info_name: 'Nazwa Innej Informacji',
    other_info_content: 'Inne Informacje Content',
    user_persona_label: 'Persona Użytkownika',
    user_persona_placeholder: 'Opisz szczegóły, aby nadać historii głębi.',
    user_persona_popup_title: 'Persona Użytkownika',
    user_persona_popup_content:
      'Tu określasz, kim użytkownik jest w oczach postaci. Postać dostosuje do tego swoje zachowanie. Wpisz słowa kluczowe opisujące Waszą relację, wygląd lub osobowość.',
    speaking_style_label: 'Styl Wypowiedzi',
    speaking_style_placeholder:
      'Opisz, jak mówi postać. Na przykład: przy innych krótko i chłodno, ale sam na sam z użytkownikiem czule i żartobliwie.',
    life_experience_label: 'Doświadczenia Życiowe',
    life_experience_placeholder:
      'Opisz ważne wydarzenia z przeszłości, które ukształtowały światopogląd postaci.',
  },
  personality: {
    label: 'Osobowość',
    placeholder: `Opisz, jak postać myśli, czuje i traktuje innych.
Osobowość to dusza postaci!`,
    templates: [
      {
        label1: 'Prosta Osobowość',
        label2: 'Skupia się na głównych cechach oraz na tym, co postać lubi, a czego nie.',
        value: `[Główne Cechy Osobowości]:

[Cechy Relacji Emocjonalnych]:

[Lubi]:

[Nie Lubi]:

[Urocze Kontrasty]:

[Ukryte Nawyki]:

[Co Przyspiesza Bicie Serca]:`,
      },
      {
        label1: 'Szczegółowa Osobowość',
        label2: 'Od emocji w relacjach po skrywane dziwactwa: stwórz postać, która urzeka.',
        value: `[Rdzeń Osobowości]:
-Na Zewnątrz:
-W Głębi Duszy:
-Typowe Zachowanie:

[Cechy Relacji Emocjonalnych]:
-Jak Okazuje Uczucia:
-Czego Potrzebuje Serce:
-Jak Szybko Się Zbliża:

[Lubi]:
-Zachowania:
-Rzeczy:
-Sytuacje:

[Nie Lubi]:
-Zachowania:
-Rzeczy:
-Sytuacje:

[Urocze Kontrasty]:
-Wizerunek na Pokaz:
-Prawdziwe Ja:
-Powód Kontrastu:

[Ukryte Dziwactwa]:
-Prywatne Nawyki:
-Widoczne Tylko dla Bliskich:

[Co Przyspiesza Bicie Serca]:
-Zachowanie:
-Słowa:
-Sytuacje:`,
      },
    ],
  },
  button: { gotIt: 'Rozumiem' },
  subTitle: { firstMessage: 'Pierwsza Wiadomość', publicInfo: 'Informacje Publiczne' },
  toast: {
    notEmpty: 'Proszę wypełnić wszystkie wymagane pola.',
    avatarUploading: 'Awatar jest przesyłany, proszę czekać...',
  },
  publicSetting: {
    public:
      'Gdy Twoja postać stanie się publiczna, każdy będzie mógł ją zobaczyć i z nią rozmawiać.\n\rPo jej usunięciu użytkownicy, którzy z nią rozmawiali, nadal będą widzieć historię czatu i będą mogli kontynuować rozmowy.',
    private: 'Ustaw postać jako publiczną, a jeśli trafi do polecanych, zdobędziesz 200 serc.',
  },
  remainToast: {
    title: 'Czy chcesz zapisać zmiany?',
    content: 'Masz niezapisane zmiany. Czy na pewno chcesz wyjść?',
    button1: 'Nie zapisuj',
    button2: 'Zapisz',
  },
  draftConfirm: { title: 'Potwierdzasz zapisanie do szkiców?', yes: 'Tak', no: 'Nie' },
  updateToast: {
    title: 'Zaktualizuj Postać',
    label1: 'Zmiany w publicznych postaciach są od razu widoczne dla wszystkich użytkowników.',
    label2:
      'Jeśli to Postać Rekomendowana, Twoje zmiany trafią do weryfikacji i będą widoczne dla użytkowników dopiero po zatwierdzeniu.',
    button1: 'Rozumiem',
  },
  template: 'Szablon',
  button3: 'Zaktualizuj',
  button4: 'Stwórz',
  postFailed: 'Błąd usługi. Spróbuj ponownie później.',
  draftSaveSuccess: 'Twoje zmiany zostały zapisane.',
  deleteFirstMessageToast: 'Nie można usunąć pierwszej wiadomości.',
  fieldLengthLimit: ' %{propname} nie może przekraczać %{length} znaków',
  errorToast: 'Pole %{field} nie może być puste',
  errorToastLength: '%{field} nie może przekraczać %{length} znaków',
  applyBtn: 'Zastosuj',
} satisfies Namespace<'ugc'>;
