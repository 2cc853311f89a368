/*
 * Polish wording for a creator's weekly report: six metrics, a radar chart against other users,
 * the top three characters and a trending character. Each metric entry holds a label, a fixed key
 * equal to its property name, and a short description. Three popups explain how the figures are
 * defined, ranked and displayed; they describe calculations but perform none, so they must be kept
 * in line with whatever produces the numbers.
 */
import type { Namespace } from '../texts';

/**
 * The growth formula in content5 divides twice the change by the sum of both absolute gains: 30
 * this week after 10 last week gives 2 × 20 ÷ 40 = 1, or 100%. The result stays between −200% and
 * 200%, and two zero weeks leave it undefined. The count display goes by range: 57 shows as 57,
 * 640 as "99+" and 1000 as "999+". overRate has no percent sign of its own, so rate must bring it:
 * "80%" gives "Więcej niż 80% użytkowników". Leave the key values untranslated.
 */
export default {
  chats: { label: 'Czaty', key: 'chats', desc: 'Liczba nowych czatów z postacią' },
  chars: { label: 'Postacie', key: 'chars', desc: 'Liczba nowo stworzonych postaci' },
  views: { label: 'Odsłony', key: 'views', desc: 'Liczba nowych wyświetleń postaci na różnych stronach' },
  users: {
    label: 'Użytkownicy',
    key: 'users',
    desc: 'Liczba nowych użytkowników, którzy rozpoczęli czat z Twoimi postaciami',
  },
  follower: { label: 'Obserwujący', key: 'follower', desc: 'Liczba nowych obserwujących' },
  favorites: { label: 'Ulubione', key: 'favorites', desc: 'Liczba nowych dodań do ulubionych' },
  overviewPopup: {
    title: 'Przegląd',
    content1:
      'Ta strona pokazuje wzrost Twoich sześciu głównych wskaźników w ostatnim tygodniu i ich miejsce w globalnym rankingu.',
    label1: 'Definicje wskaźników',
    content2: `1. Obserwujący: nowe osoby, które Cię obserwują.
2. Czaty: nowe wiadomości w czatach z Twoimi postaciami.
3. Postacie: nowe postacie, które stworzyłeś.
4. Odsłony: ile razy Twoje postacie wyświetlono na wszystkich stronach.
5. Użytkownicy: nowe osoby, które rozpoczęły czat z Twoimi postaciami. Każda liczy się raz.
6. Ulubione: ile razy Twoje postacie dodano do ulubionych.`,
    label2: 'Wykres radarowy',
    content3: 'Wykres ma cztery poziomy, od środka na zewnątrz: 0%, 50%, 75% i 99%.\n',
    content4: `1. Jasnoróżowy obszar to średnia wszystkich użytkowników.
2. Ciemnoróżowe znaczniki to Twoja pozycja. Im dalej od środka, tym lepiej.`,
    label3: 'Obliczanie tempa wzrostu',
    content5: `Wartość procentowa poniżej pokazuje wzrost względem poprzedniego tygodnia:
    2 × (przyrost w tym tygodniu − przyrost w poprzednim tygodniu) ÷ (|przyrost w tym tygodniu| + |przyrost w poprzednim tygodniu|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 Postacie',
    content1:
      'Ta sekcja pokazuje Twoje trzy postacie z najlepszym łącznym wynikiem w kategoriach „Czaty” i „Ulubione” oraz ich ostatni wzrost.',
    label1: 'Zasady rankingu',
    content2: `1. Ranking opiera się na łącznej liczbie czatów i dodań do ulubionych.
2. Strzałka obok liczby pokazuje, o ile wzrosła ona lub spadła w tym okresie.`,
    label2: 'Zapis liczb',
    content3: `1. Poniżej 100: widać dokładną liczbę.
2. 100 – 999: widać „99+”.
3. 1000 lub więcej: widać „999+”.`,
  },
  trendingCharactersPopup: {
    title: 'Postacie na czasie',
    content1: '"Postać na czasie" wyróżnia najwybitniejszego nowego twórcę.',
    label1: 'Kryteria',
    content2: 'Twoja najlepsza publiczna postać stworzona w tym okresie.',
    label2: 'Podstawa rankingu',
    content3: 'Przede wszystkim przyrost w kategorii „Czaty”.',
    label3: 'Wyświetlane dane',
    content4: `1. Czaty: liczba nowych czatów w tym okresie.
2. Top: pozycja postaci wśród wszystkich nowych publicznych postaci. Im niższy procent, tym lepiej.`,
  },
  weeklyReport: 'Raport tygodniowy',
  overview: 'Przegląd',
  average: 'Średnia',
  yourData: 'Twoje dane',
  overRate: 'Więcej niż %{rate} użytkowników',
  top3Characters: 'Top %{rankNum} postaci',
  trendingCharacters: 'Postacie na czasie',
  notrending: 'W tym tygodniu nie ma postaci na czasie.\nTwórz dalej!',
} satisfies Namespace<'creatorPoster'>;
