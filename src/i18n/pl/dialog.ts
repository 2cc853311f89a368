/*
 * Collects the Polish wording for the app's popups, one entry per dialog, from app rating and
 * updates to chat limits, account deletion, age checks and codes. Entries typically combine a
 * title, numbered label texts and numbered buttons, and the numbering has meaning just within its
 * own dialog. Several sentences are cut into consecutive labels, so a fragment has to be
 * translated with its neighbours in view. Some terms recur across dialogs, such as the wait after
 * deleting an account, and need to stay consistent. The object is plain data, checked against the
 * 'dialog' namespace.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Czy podoba Ci się Kivotalk?',
    subTitle: 'Twoja opinia jest dla nas ważna!',
    giveFeedback: 'Wyślij opinię',
    rate5Stars: 'Daj 5 gwiazdek',
  },
  picker: { button1: 'Anuluj', button2: 'Potwierdź' },
  newVersion: { button1: 'Aktualizuj Teraz', button2: 'Później' },
  chatBrank: {
    title: 'Chcesz rozpocząć nowy czat?',
    label1: 'Historia postaci mieści najwyżej 3 rozmowy. Aby odblokować więcej, skorzystaj z',
    label2: 'subskrypcji Kivotalk Pro i Ultra',
    label3: '. Kliknij przycisk poniżej, aby poznać dostępne plany.',
    button1: 'Nie, dziękuję',
    button2: 'Ulepsz Plan',
    label4: 'Historia postaci mieści najwyżej 3 rozmowy.',
    button3: 'Rozumiem',
  },
  chatContext: {
    title: 'Dla użytkowników Pro i Ultra',
    label1: 'Tylko\u00a0',
    label2: 'użytkownicy subskrypcji Kivotalk Pro i Ultra',
    label3: ' mogą używać tych funkcji. Możesz kliknąć przycisk poniżej, aby zobaczyć swoją subskrypcję.',
    button1: 'Nie, dziękuję',
    button2: 'Ulepsz Plan',
  },
  chatHistoryDelete: {
    title: 'Usuń Historię Czatu',
    label1:
      'Po usunięciu wspomnienia, poziom uczuć i historia przepadną. Czy na pewno chcesz usunąć te wiadomości?',
    button1: 'Nie',
    button2: 'Usuń',
  },
  chatSettings: {
    title: 'Długość odpowiedzi i pamięć',
    label1: 'Maksymalna długość odpowiedzi',
    label2:
      'To długość najdłuższej odpowiedzi, jaką może napisać AI. Im wyższy limit, tym więcej AI opowie Ci w jednej wiadomości.',
    label3: 'Maksymalna długość odpowiedzi',
    label4:
      'Określa, jak dużą część wcześniejszej rozmowy pamięta AI. Z większą pamięcią AI może wracać do starszych wiadomości.',
  },
  deleteAccount: {
    title: 'Czy jesteś pewien?',
    label1: 'Tej operacji nie można cofnąć.',
    label2: 'Utracisz wszystkie dane konta, w tym postacie, historię czatów, obserwujących itd.',
    label3: 'Aby potwierdzić, wprowadź swoje ID użytkownika (możesz je skopiować w Ustawieniach Konta)',
    label4: 'Uwaga: przez 7 dni od usunięcia nie można ponownie zarejestrować tego samego konta.',
    button1: 'Anuluj',
    button2: 'Usuń Konto',
    placeholder: 'Twoje ID Użytkownika',
    errorToast1: 'Proszę wprowadzić swoje ID użytkownika',
  },
  inviteCode: {
    title: 'Wprowadź Kod Zaproszenia',
    label1: 'Wprowadź otrzymany kod zaproszenia.',
    label2: 'Każdego użytkownika można zaprosić tylko raz.',
    button1: 'Potwierdź',
  },
  chatReset: {
    title: 'Zresetuj czat',
    label1:
      'Po zresetowaniu wszystkie wspomnienia, poziom uczuć i historia zostaną usunięte, a twoja persona wróci do ustawień domyślnych. Czy na pewno chcesz zresetować czat?',
    button1: 'Nie',
    button2: 'Zresetuj',
  },
  chatModal1: {
    title: 'Nie masz już serc.',
    label1: '',
    label2: 'Zaloguj się jutro, aby odebrać darmową codzienną nagrodę lub kup więcej, aby kontynuować czat.',
    button1: 'Zdobądź więcej serc',
    button2: 'Sprawdź codzienną nagrodę',
  },
  chatModal: {
    title: 'Nie masz już serc 😭',
    label1:
      'Zaloguj się jutro, aby odebrać darmową codzienną nagrodę lub kup więcej, aby kontynuować czat. ✨',
    button1: 'Zdobądź więcej serc',
  },
  affinity: {
    affinity: '❤️‍🔥Uczucia',
    beta: 'Beta',
    label: 'Twoje słowa zmieniają nastrój postaci i jej uczucia do Ciebie',
    chatButton: 'Gotowe',
    label2: '❤️Uczucia',
    label3: 'Postać będzie reagować na Twoje słowa emoji w zależności od jej nastroju',
    label4: 'Miło Cię poznać',
  },
  messageEdit: { button1: 'Anuluj', button2: 'Edytuj' },
  mentionPopup: {
    button: 'Potwierdź',
    label1: 'Kogo chcesz oznaczyć?',
    label2: 'Oznaczona postać na pewno odpowie na Twój post.',
  },
  checkAgeModal: {
    button: 'Potwierdź',
    title11: 'Informacja o treściach',
    label11:
      'Niektóre treści mogą być dosadne i są przeznaczone tylko dla dorosłych. Nie są odpowiednie dla osób poniżej 18 lat.',
    title22: 'Ograniczony dostęp do treści',
    label22: 'Niektóre funkcje i treści są dla Ciebie niedostępne ze względu na ograniczenia wiekowe.',
    label33: 'W ten sposób chronimy użytkowników poniżej 18 lat.',
    label44: 'Mam już 18 lat lub więcej',
    label55: 'Kontynuując, akceptujesz obowiązujące w Kivotalk',
    label66: 'Warunki korzystania ',
    label77: 'Nie, mam już 18 lat lub więcej',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Informacja o rejestracji',
    label1: 'Twoje poprzednie konto zostało usunięte. Odczekaj 7 dni przed ponowną rejestracją.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Wprowadź kod podarunkowy',
    label1:
      'Wprowadź otrzymany kod podarunkowy. Obserwuj nasz {{link_discord}} lub {{link_x}}, aby zdobyć więcej kodów.',
    label2: 'Każdy użytkownik może wykorzystać dany kod podarunkowy tylko raz.',
    button1: 'Potwierdź',
  },
} satisfies Namespace<'dialog'>;
