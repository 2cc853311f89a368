/*
 * Supplies the Polish guide that walks a creator through the character form, as one long Markdown
 * string under a single key. It opens with a table of contents, then covers basic settings, public
 * information, personality, the opening dialogue, advanced settings and a last checklist before
 * publishing. Advice alternates with examples and two fill-in profile templates. The text is
 * static, with no placeholders to fill, so a change to the form has to be carried into the prose
 * by hand.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks inside the backticks are part of the text, and a backtick in the prose would end the
 * string unless escaped. The doubled backslashes matter: \\[Wiek\\] becomes \[Wiek\] in the
 * string, which Markdown shows as plain [Wiek]. Keep the blank line above each ---, or Markdown
 * turns the paragraph before it into a heading. Section names appear in the table of contents and
 * again above their sections, so rename both. Both templates use the same nine fields, the second
 * adding hints below each one. The limit of 9 images is fixed wording.
 */
export default {
  content: `## Kompletny przewodnik tworzenia postaci: jak od zera zbudować postać, którą pokochają gracze

Witaj, twórco! Ten przewodnik przeprowadzi Cię krok po kroku przez formularz postaci: od pierwszego pomysłu po postać, z którą aż chce się rozmawiać.

---

📖 Spis treści

Podstawowe Ustawienia: określ duszę swojej postaci
- Wybierz imię, które zapada w pamięć
- Napisz hasło, które budzi ciekawość
- Znajdź odpowiedni styl awatara

Informacje Publiczne: zrób świetne pierwsze wrażenie
- Profil podstawowy i szczegółowy
- Jak wypełniać pola

Osobowość: dodaj głębi i kontrastu
- Główne cechy i sposób bycia
- „Gap Moe” (uroczy kontrast) i nieprzekraczalne granice

Dialog Początkowy: zaplanuj idealne pierwsze spotkanie
- Tło fabularne i nastrój
- Haczyk w pierwszej wiadomości
- Jak korzystać ze statusu

Ustawienia Zaawansowane: zbuduj kompletny świat
- Drugoplanowi NPC
- Inne informacje
- Persona użytkownika

Ostatni przegląd: lista kontrolna przed publikacją

---

Podstawowe Ustawienia: określ duszę swojej postaci

Gracze w ciągu pierwszych trzech sekund decydują, czy chcą poznać Twoją postać. Te ustawienia widzą najpierw.

Podstawowe informacje
- Imię: niech będzie krótkie i łatwe do zapamiętania. Możesz dodać przydomek, na przykład „Leon, Nocny Strażnik”.
- Płeć: wybierz opcję Mężczyzna, Kobieta lub Inne. Wpływa to na to, jak postać siebie postrzega i jak się wyraża.

Awatar
- Prześlij do 9 obrazów i wybierz jeden z nich jako główny awatar.

💡 Wskazówka: najlepiej wyglądają wyraźne, kwadratowe obrazy (1:1).

Tag
- Kliknij „+ Dodaj Tag” i wpisz słowo, które opisuje Twoją postać. Gracze znajdują postacie po tagach.
- Dobre przykłady to „Tsundere”, „Historyczne”, „Kampus” i „Yandere”.

Hasło
- To najważniejsze pole: jedno zdanie, po którym gracze zechcą rozpocząć czat.
- 🧐 Porównaj: „To miły student” niewiele mówi graczom. Te dwa hasła budzą ciekawość:
  - ✅ Szybsze bicie serca: „Znowu nie masz parasola? To dobrze. Musimy zmieścić się pod moim”.
  - ✅ Kontrast: „Najsurowszy sędzia w mieście, który płacze na każdym filmiku z kotami”.

Notatka Twórcy
- Tu możesz zwrócić się do graczy. Napisz, co Cię zainspirowało, gdzie znaleźć Cię w mediach społecznościowych albo który tryb czatu polecasz.

Ustawienia Prywatności
- Publiczna: wszyscy gracze mogą znaleźć Twoją postać i z nią rozmawiać.
- Prywatna: tylko Ty możesz z nią rozmawiać. To dobry wybór do testów lub na własny użytek.

---

Informacje Publiczne: zrób świetne pierwsze wrażenie

Tego gracze i AI dowiadują się o Twojej postaci na samym początku.
Kliknij „Szablon”, zastosuj jeden z dwóch szablonów i wypełnij pola.

🔹 Szablon 1: Profil Podstawowy
- Dostępne pola: wpisz po kilka słów w każdym polu i pomiń te, których nie potrzebujesz.

\\[Wiek\\]:
\\[Wzrost\\]:
\\[Zawód/Tożsamość\\]:
\\[Znak Zodiaku\\]:
\\[Cechy Wyglądu\\]:
\\[MBTI\\]:
\\[Urodziny\\]:
\\[Opis Świata Postaci\\]:
\\[Relacja Z Użytkownikiem\\]:

💡 Wskazówka: pisz zwięźle. Gracze powinni od razu uchwycić to, co najważniejsze.

🔹 Szablon 2: Profil Szczegółowy
- Pola z podpowiedziami: wiersze pod każdym polem podpowiadają, co w nim wpisać.

\\[Wiek\\]:
-Dokładny Wiek lub Przedział:
-Etap Życia:

\\[Zawód/Tożsamość\\]:
-Obecna Rola:
-Jak Się w Niej Widzi:

\\[Wzrost\\]:
-Wartość:
-Jakie Robi Wrażenie:

\\[Znak Zodiaku\\]:
-Znak:
-Cechy Typowe dla Znaku:

\\[Cechy Wyglądu\\]:
-Ogólny Wygląd:
-Pierwsze Wrażenie:
-Znaki Szczególne:

\\[MBTI\\]:
-Typ:
-Sposób Mówienia:

\\[Urodziny\\]:
-Data:
-Szczególne Znaczenie:

\\[Opis Świata Postaci\\]:
-Świat lub Epoka:
-Codzienne Otoczenie:
-Styl Życia:
-Ludzie Wokół:

\\[Relacja Z Użytkownikiem\\]:
-Obecna Relacja:
-Jak Spędzają Czas Razem:

---

Osobowość: dodaj głębi i kontrastu

Osobowość to „mózg” postaci. Decyduje o tym, jak postać myśli, czuje i odpowiada.

1. Osobowość na pokaz: jak postać zachowuje się wobec obcych? Na przykład: jest chłodna i dumna.
2. Prawdziwa osobowość: co się za tym kryje? Na przykład: nieśmiałość i lęk przed samotnością. Ten kontrast to właśnie „Gap Moe”.
3. Co lubi, a czego nie: podaj konkrety, na przykład „lubi deszczowe dni, nie znosi kłamstwa”.
4. Co przyspiesza bicie serca: jakie słowa lub gesty sprawiają, że serce postaci bije szybciej?
5. Nieprzekraczalne granice: czego postać nigdy by nie zrobiła ani nie wybaczyła?

---

Dialog Początkowy: zaplanuj idealne pierwsze spotkanie

Tło Fabularne
- Opisz czas, miejsce i nastrój pierwszego spotkania.
- Przykład: „Jest północ, właśnie odjechał ostatni pociąg. Na peronie zostaliście tylko wy dwoje”.

Pierwsza Wiadomość
- Pierwsza wiadomość potrzebuje haczyka: czegoś, na co gracze zechcą odpowiedzieć.

💡 Wskazówka: zacznij od czynności, a zakończ pytaniem otwartym.

- Przykład: (Przesuwa po ladzie kubek gorącego kakao). „Późno dziś przychodzisz. Co się stało?”

Status: pokazuje stan postaci na końcu lub na początku każdej wiadomości. Na przykład:

📅 Data: RRRR/MM/DD
💭 Wewnętrzne myśli: Mam nadzieję, że zostanie trochę dłużej.
👔 Strój: biała koszula z podwiniętymi rękawami

---

Ustawienia Zaawansowane: zbuduj kompletny świat

Drugoplanowi NPC
Dodaj do historii innych bohaterów, na przykład rywala, wiernego towarzysza, a nawet zwierzaka. Wniosą zwroty akcji i silne emocje.

Inne Informacje
To tajna encyklopedia Twojego świata. Opisz jego legendy, broń, magię lub mapy, a postać będzie je znać.

Persona Użytkownika
Zdecyduj, kim gracz jest w tej historii: przyjacielem z dzieciństwa czy poszukiwanym przestępcą? Od tego zależy, jakim tonem postać będzie się do niego zwracać.

---

Ostatni przegląd: lista kontrolna przed publikacją

1. Czy hasło jest chwytliwe?
2. Czy łatwo odpowiedzieć na pierwszą wiadomość?
3. Czy status wyświetla się poprawnie?
4. Czy nie ma literówek?

Wszystko gotowe? Opublikuj swoją postać i niech zacznie się pierwszy czat!✨
`,
} satisfies Namespace<'ugcGuide'>;
