/*
 * Supplies the Polish texts for user-created forums: creating and editing a forum, posting,
 * commenting, refreshing, and picking a persona and characters. Much of it explains what is free
 * and what costs hearts, first in popups tied to one action and again in the forumGuidePopup
 * summary. Amounts come in through placeholders, but some free allowances are worded directly in
 * the sentences. A pricing change therefore has to be followed through both the popups and the
 * guide.
 */
import type { Namespace } from '../texts';

/**
 * %{cost} stands for a different price in different sentences (refresh, view, new forum, new post,
 * more comments, comment), so each text needs the price of its own action. viewNotesPopup takes
 * the free count from %{num} but spells out "from the fourth time", so the sentence holds together
 * only when num is 3. Likewise, forumGuidePopup says the first forum is free, which agrees with
 * afterCreateForumPopup.font2 when its num is 1. In reloadNotesPopup.font1, num1 is the minimum of
 * new posts and num2 the minimum of comments under each. In tabList, translate label and leave
 * value alone.
 */
export default {
  tabList: [
    { label: 'Moje posty', value: 'sent' },
    { label: 'Ulubione', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Czy chcesz to usunąć?',
    content: 'Cała zawartość tego forum zostanie trwale usunięta i nie będzie można jej odzyskać.',
    cancel: 'Nie',
    confirm: 'Tak',
  },
  createForumPopup: {
    title: 'Czy chcesz utworzyć forum?',
    content: 'Możesz utworzyć forum, aby dzielić się swoimi pomysłami z innymi.',
  },
  reloadNotesPopup: {
    label: 'Odświeżanie Forum',
    font1: 'Nowe posty: co najmniej %{num1}. Komentarze pod każdym: co najmniej %{num2}.',
    font2:
      'Odśwież, aby zobaczyć wszystkie nowo wygenerowane posty. Każde odświeżenie kosztuje %{cost} serc.',
    confirm: 'Rozumiem',
  },
  viewNotesPopup: {
    title: 'Przeglądanie Postów',
    content:
      'Darmowe wyświetlenia postów na każdym forum: %{num}. Od czwartego razu każde kosztuje %{cost} serc.',
    confirm: 'Rozumiem',
  },
  afterCreateForumPopup: {
    title: 'Tworzenie Forum',
    confirm: 'Rozumiem',
    font1: 'Posty: co najmniej %{num1}. Komentarze pod każdym: co najmniej %{num2}.',
    font2: 'Darmowe fora dla każdego użytkownika: %{num}.',
    font3: 'Każde kolejne forum kosztuje %{cost} serc.',
  },
  createForumPostPopup: {
    title: 'Utwórz Post na Forum',
    content: 'Pierwszy post jest darmowy. Każdy kolejny kosztuje %{cost} serc',
  },
  forumGuidePopup: {
    title: 'Przewodnik Forum',
    button: 'Rozumiem',
    ForumThemeSelection: {
      label: 'Wybór Tematu Forum:',
      font1:
        'Wymyśl własny temat lub wybierz jeden z oficjalnie polecanych. Nie zapomnij wskazać persony i postaci, które wezmą udział!',
    },
    CreateAForum: {
      label: 'Utwórz Forum:',
      font1:
        'Przeglądaj wszystkie posty wygenerowane na Twoim forum. Pierwsze forum jest darmowe, a każde kolejne kosztuje %{cost} serc.',
    },
    PostYourOwnThread: {
      label: 'Opublikuj Własny Wątek:',
      font1: 'Pierwszy post jest darmowy. Każdy kolejny kosztuje %{cost} serc.',
    },
    RefreshPosts: {
      label: 'Odśwież Posty:',
      font1:
        'Odśwież, aby zobaczyć wszystkie nowo wygenerowane posty. Każde odświeżenie kosztuje %{cost} serc.',
    },
    LoadMoreComments: {
      label: 'Załaduj Więcej Komentarzy:',
      font1: 'Każde załadowanie kosztuje %{cost} serc.',
    },
    Comment: { label: 'Komentarz:', font1: 'Koszt komentarza w sercach: %{cost}.' },
  },
  pageTitle: 'Utwórz nowe forum',
  forumTopicLabel: 'Temat Forum',
  forumTopicPlaceholder: 'Nadaj forum chwytliwą nazwę!',
  selectYourIdentityLabel: 'Twoja Persona',
  chooseTheRoleToJoinTheForumLabel: 'Uczestnicząca Postać',
  detailedDescriptionLabel: 'Szczegółowy Opis',
  detailedDescriptionPlaceholder:
    'Napisz, o czym można tu rozmawiać — śmiało dodaj też opis świata lub historię postaci, aby forum wciągało jeszcze bardziej!',
  errorToast1: '%{field} nie może przekraczać %{length} znaków',
  createForumTitle: 'Utwórz Forum',
  updateForumTitle: 'Zaktualizuj Forum',
  deleteBtn: 'Usuń',
  editBtn: 'Edytuj',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Post na Forum',
  noteTitlePlaceholder: 'Wprowadź pełny tytuł posta',
  noteContentPlaceholder: 'Wprowadź treść',
  noteAnonymouslySubmitButton: 'Opublikuj anonimowo ',
  noteAnonymouslySubmitButtonTips:
    '(Po włączeniu inni użytkownicy nie będą mogli poznać Twojej prawdziwej tożsamości)',
  searchPlaceholder1: 'Szukaj swojej persony',
  searchTitle1: 'Wybierz tożsamość',
  searchBtn: 'Potwierdź',
  searchPlaceholder2: 'Szukaj postaci',
  searchTitle2: 'Wybierz postacie',
  noteType1: 'Popularne',
  noteType2: 'Nowe',
  replyBtn: 'Odpowiedz',
  me: 'JA',
  noteSendInputPlaceholder: 'Zostaw przyjemny komentarz!',
  noteLoadMoreMessages: 'Załadować nowe komentarze?',
  commitCreateForumBtn: 'Utwórz',
  commitUpdateForumBtn: 'Zaktualizuj',
  ceateErrorToast1: 'Nie udało się utworzyć forum',
  forumMineTitle: 'Moje',
  createNoteErrorToast1: 'Nie udało się utworzyć posta na forum',
  noForumData: 'Brak danych forum',
  customizeThemeBtn: 'Własny temat',
  free: 'za darmo',
  poll: 'Ankieta',
  votes: 'głosy',
  replying: 'Oczekiwanie na odpowiedź',
} satisfies Namespace<'forum'>;
