/*
 * Supplies the German wording for forums: creating, editing and deleting them, posting,
 * commenting, refreshing and the popups that explain what each action costs. The object is plain
 * data with no logic, so prices and counts appear as %{...} tokens that have to be filled in by
 * whoever shows the text. The satisfies clause checks the keys against the forum namespace at
 * compile time and still leaves the object its own inferred type.
 */
import type { Namespace } from '../texts';

/**
 * Token names must stay as they are, while the words around them may move: with num1 = 5 and num2
 * = 3, afterCreateForumPopup.font1 reads "Enthält mindestens 5 Beiträge mit jeweils mindestens 3
 * Kommentaren." The name %{cost} recurs for refreshing, new forums, posts, comments and loading
 * more, so it means the price of the action in that sentence, not one common price.
 * reloadNotesPopup.font2 and the guide's RefreshPosts.font1 are word for word the same and should
 * change together. In tabList only label is German; value is the fixed identifier. The suffix 1 in
 * the search texts belongs to the persona, 2 to the characters.
 */
export default {
  tabList: [
    { label: 'Meine Beiträge', value: 'sent' },
    { label: 'Favoriten', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Möchten Sie das Forum löschen?',
    content: 'Alle Inhalte dieses Forums werden endgültig gelöscht und lassen sich nicht wiederherstellen.',
    cancel: 'Nein',
    confirm: 'Ja',
  },
  createForumPopup: {
    title: 'Forenbeitrag erstellen',
    content: 'Sie können einmal kostenlos posten. Danach kostet jeder Beitrag',
  },
  reloadNotesPopup: {
    label: 'Forum aktualisieren',
    font1: 'Enthält mindestens %{num1} neue Beiträge mit jeweils mindestens %{num2} Kommentaren.',
    font2:
      'Aktualisieren Sie das Forum, um alle neu generierten Beiträge zu sehen. Jede Aktualisierung kostet %{cost} Herzen.',
    confirm: 'Verstanden',
  },
  viewNotesPopup: {
    title: 'Forenbeiträge ansehen',
    content:
      'In jedem Forum können Sie %{num}-mal kostenlos Beiträge ansehen. Ab dem vierten Mal benötigen Sie %{cost} Herzen.',
    confirm: 'Verstanden',
  },
  afterCreateForumPopup: {
    title: 'Forum erstellen',
    confirm: 'Verstanden',
    font1: 'Enthält mindestens %{num1} Beiträge mit jeweils mindestens %{num2} Kommentaren.',
    font2: 'Jeder Nutzer kann %{num}-mal kostenlos ein Forum erstellen.',
    font3: 'Jedes weitere Forum kostet %{cost} Herzen.',
  },
  createForumPostPopup: {
    title: 'Forenbeitrag erstellen',
    content: 'Ihr erster Beitrag ist kostenlos. Jeder weitere kostet %{cost} Herzen',
  },
  forumGuidePopup: {
    title: 'Anleitung zum Forum',
    button: 'Verstanden',
    ForumThemeSelection: {
      label: 'Thema wählen:',
      font1:
        'Erstellen Sie ein eigenes Thema oder wählen Sie eine der offiziellen Empfehlungen. Vergessen Sie nicht, die Persona und den Charakter auszuwählen, mit denen Sie teilnehmen möchten!',
    },
    CreateAForum: {
      label: 'Forum erstellen:',
      font1:
        'Lesen Sie alle generierten Beiträge in Ihrem Forum. Das erste Forum ist kostenlos, jedes weitere kostet %{cost} Herzen.',
    },
    PostYourOwnThread: {
      label: 'Eigenen Beitrag posten:',
      font1: 'Ihr erster Beitrag ist kostenlos. Jeder weitere kostet %{cost} Herzen.',
    },
    RefreshPosts: {
      label: 'Beiträge aktualisieren:',
      font1:
        'Aktualisieren Sie das Forum, um alle neu generierten Beiträge zu sehen. Jede Aktualisierung kostet %{cost} Herzen.',
    },
    LoadMoreComments: { label: 'Mehr Kommentare laden:', font1: 'Kostet jedes Mal %{cost} Herzen.' },
    Comment: { label: 'Kommentieren:', font1: 'Kostet %{cost} Herzen pro Kommentar.' },
  },
  pageTitle: 'Neues Forum erstellen',
  forumTopicLabel: 'Thema des Forums',
  forumTopicPlaceholder: 'Geben Sie Ihrem Forum einen tollen Namen!',
  selectYourIdentityLabel: 'Ihre Persona',
  chooseTheRoleToJoinTheForumLabel: 'Teilnehmende Charaktere',
  detailedDescriptionLabel: 'Ausführliche Beschreibung',
  detailedDescriptionPlaceholder:
    'Beschreiben Sie, worüber man hier sprechen kann. Mit Details zur Welt oder zur Vorgeschichte der Charaktere wird es noch lebendiger!',
  errorToast1: '%{field} darf höchstens %{length} Zeichen lang sein',
  createForumTitle: 'Forum erstellen',
  updateForumTitle: 'Forum bearbeiten',
  deleteBtn: 'Löschen',
  editBtn: 'Bearbeiten',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Forenbeitrag',
  noteTitlePlaceholder: 'Vollständigen Titel eingeben',
  noteContentPlaceholder: 'Bitte geben Sie den Text ein',
  noteAnonymouslySubmitButton: 'Anonym posten ',
  noteAnonymouslySubmitButtonTips: '(Andere Nutzer erfahren dann nicht, wer Sie sind)',
  searchPlaceholder1: 'Ihre Persona suchen',
  searchTitle1: 'Identität wählen',
  searchBtn: 'Bestätigen',
  searchPlaceholder2: 'Charaktere suchen',
  searchTitle2: 'Charaktere wählen',
  noteType1: 'Beliebt',
  noteType2: 'Neu',
  replyBtn: 'Antworten',
  me: 'ICH',
  noteSendInputPlaceholder: 'Schreiben Sie etwas Nettes!',
  noteLoadMoreMessages: 'Neue Kommentare laden?',
  commitCreateForumBtn: 'Erstellen',
  commitUpdateForumBtn: 'Speichern',
  ceateErrorToast1: 'Das Forum konnte nicht erstellt werden',
  forumMineTitle: 'Mein Bereich',
  createNoteErrorToast1: 'Der Forenbeitrag konnte nicht erstellt werden',
  noForumData: 'Noch keine Foreninhalte',
  customizeThemeBtn: 'Eigenes Thema',
  free: 'gratis',
  poll: 'Umfrage',
  votes: 'Stimmen',
  replying: 'Warten auf Antwort',
} satisfies Namespace<'forum'>;
