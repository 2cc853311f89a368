/*
 * Supplies the Dutch texts for creating, browsing and refreshing forums and for posting and
 * commenting in them. Much of it explains what is free and what costs hearts, and the same prices
 * come up in several popups as well as in forumGuidePopup, so a change in the rules usually
 * touches more than one string. Amounts mostly arrive through tokens such as %{cost}, filled by
 * the reader of the text. In tabList the label is translated while value is a fixed identifier, so
 * a translator edits only the label.
 */
import type { Namespace } from '../texts';

/**
 * A token's meaning depends on its sentence: %{num} counts free viewings in viewNotesPopup but
 * free forums in afterCreateForumPopup. Some numbers are plain words instead: viewNotesPopup says
 * payment starts at the fourth time, which goes with a num of 3, and CreateAForum calls only the
 * first forum free, which goes with a num of 1. createForumPopup.content stops at "kost elk
 * bericht", so the price has to follow it. The trailing space in noteAnonymouslySubmitButton
 * separates it from the bracketed tip. errorToast1 is inclusive: with a length of 20, exactly 20
 * characters is still fine.
 */
export default {
  tabList: [
    { label: 'Mijn berichten', value: 'sent' },
    { label: 'Favorieten', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Wil je dit verwijderen?',
    content: 'Alle inhoud van dit forum wordt definitief verwijderd en kan niet worden hersteld.',
    cancel: 'Nee',
    confirm: 'Ja',
  },
  createForumPopup: {
    title: 'Forumbericht Maken',
    content: 'Je kunt één keer gratis een bericht plaatsen. Daarna kost elk bericht',
  },
  reloadNotesPopup: {
    label: 'Forum Vernieuwen',
    font1: 'Bevat minstens %{num1} nieuwe berichten, elk met minstens %{num2} commentaren.',
    font2:
      'Vernieuw om nieuw gegenereerde berichten te krijgen en ze allemaal te bekijken. Vernieuwen kost per keer %{cost} harten.',
    confirm: 'Begrepen',
  },
  viewNotesPopup: {
    title: 'Forumberichten Bekijken',
    content:
      'Je kunt in elk forum %{num} keer gratis berichten bekijken. Vanaf de vierde keer kost het %{cost} harten.',
    confirm: 'Begrepen',
  },
  afterCreateForumPopup: {
    title: 'Forum Maken',
    confirm: 'Begrepen',
    font1: 'Bevat minstens %{num1} berichten, elk met minstens %{num2} commentaren.',
    font2: 'Elke gebruiker mag %{num} keer gratis een forum maken.',
    font3: 'Elk volgend forum kost %{cost} Harten.',
  },
  createForumPostPopup: {
    title: 'Forumbericht Maken',
    content: 'Je eerste bericht is gratis. Elk volgend bericht kost %{cost} harten',
  },
  forumGuidePopup: {
    title: 'Forumgids',
    button: 'Begrepen',
    ForumThemeSelection: {
      label: 'Een Forumthema Kiezen:',
      font1:
        'Bedenk je eigen thema of kies een van de officiële aanbevelingen. Vergeet niet de persona en het personage te kiezen waarmee je wilt meedoen!',
    },
    CreateAForum: {
      label: 'Een Forum Maken:',
      font1:
        'Bekijk alle gegenereerde berichten in je forum. Het eerste forum is gratis, elk volgend forum kost %{cost} harten.',
    },
    PostYourOwnThread: {
      label: 'Je Eigen Thread Plaatsen:',
      font1: 'Je eerste bericht is gratis. Elk volgend bericht kost %{cost} harten.',
    },
    RefreshPosts: {
      label: 'Berichten Vernieuwen:',
      font1:
        'Vernieuw om nieuw gegenereerde berichten te krijgen en ze allemaal te bekijken. Vernieuwen kost per keer %{cost} harten.',
    },
    LoadMoreComments: { label: 'Meer Commentaar Laden:', font1: 'Kost %{cost} harten per keer.' },
    Comment: { label: 'Commentaar:', font1: 'Kost %{cost} harten per commentaar.' },
  },
  pageTitle: 'Een nieuw forum maken',
  forumTopicLabel: 'Forumonderwerp',
  forumTopicPlaceholder: 'Geef je forum een pakkende naam!',
  selectYourIdentityLabel: 'Jouw Persona',
  chooseTheRoleToJoinTheForumLabel: 'Deelnemend Personage',
  detailedDescriptionLabel: 'Uitgebreide Beschrijving',
  detailedDescriptionPlaceholder:
    'Vertel waar het hier over mag gaan. Voeg gerust iets over de wereld of een karakterachtergrond toe om het meeslepender te maken!',
  errorToast1: '%{field} mag niet langer zijn dan %{length} tekens',
  createForumTitle: 'Forum Maken',
  updateForumTitle: 'Forum Bijwerken',
  deleteBtn: 'Verwijderen',
  editBtn: 'Bewerken',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Forumbericht',
  noteTitlePlaceholder: 'Voer de volledige titel van je bericht in',
  noteContentPlaceholder: 'Voer de tekst in',
  noteAnonymouslySubmitButton: 'Anoniem plaatsen ',
  noteAnonymouslySubmitButtonTips: '(Als dit aanstaat, zien andere gebruikers niet wie je echt bent)',
  searchPlaceholder1: 'Zoek je persona',
  searchTitle1: 'Kies Een Identiteit',
  searchBtn: 'Bevestigen',
  searchPlaceholder2: 'Zoek personages',
  searchTitle2: 'Personages Kiezen',
  noteType1: 'Populair',
  noteType2: 'Nieuw',
  replyBtn: 'Antwoorden',
  me: 'IK',
  noteSendInputPlaceholder: 'Laat leuk commentaar achter!',
  noteLoadMoreMessages: 'Nieuw commentaar laden?',
  commitCreateForumBtn: 'Maken',
  commitUpdateForumBtn: 'Bijwerken',
  ceateErrorToast1: 'Forum maken mislukt',
  forumMineTitle: 'Van Mij',
  createNoteErrorToast1: 'Forumbericht maken mislukt',
  noForumData: 'Geen forumgegevens',
  customizeThemeBtn: 'Eigen thema maken',
  free: 'gratis',
  poll: 'Poll',
  votes: 'stemmen',
  replying: 'Wachten op antwoord',
} satisfies Namespace<'forum'>;
