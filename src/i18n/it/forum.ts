/*
 * Supplies the Italian wording for user-created forums: creating and editing one, generating and
 * reading posts, commenting, and choosing a persona and characters. The popups explain what is
 * free and what costs hearts, while the flat keys further down label the forms, search pickers and
 * buttons. Prices and counts are mostly left as %{...} tokens, so the same sentence serves
 * whatever amount the caller supplies. Only the wording lives here; the limits and charges it
 * describes are not computed in this object.
 */
import type { Namespace } from '../texts';

/**
 * Translate label but leave value alone in tabList: 'sent' and 'favorite' are identifiers, not
 * display text. Token meanings depend on the string: num1 counts posts and num2 comments per post,
 * whereas num is a free allowance, of reads in viewNotesPopup and of forums in
 * afterCreateForumPopup. In viewNotesPopup the words "Dalla quarta volta" are fixed text, so they
 * go with a num of 3: three free reads, then a charge from the fourth. errorToast1 describes an
 * inclusive limit: with a length of 50, 50 characters are still accepted and 51 are not. Refresh
 * pricing is worded in both reloadNotesPopup and forumGuidePopup.RefreshPosts, so keep them in
 * step.
 */
export default {
  tabList: [
    { label: 'I miei post', value: 'sent' },
    { label: 'Favoriti', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Vuoi eliminarlo?',
    content:
      'Tutti i contenuti di questo forum verranno eliminati definitivamente e non potranno essere recuperati.',
    cancel: 'No',
    confirm: 'Sì',
  },
  createForumPopup: {
    title: 'Vuoi creare un forum?',
    content: 'Puoi creare un forum per condividere le tue idee con altri.',
  },
  reloadNotesPopup: {
    label: 'Aggiornamento del Forum',
    font1: 'Include almeno %{num1} nuovi post, ciascuno con almeno %{num2} commenti.',
    font2: 'Aggiorna per generare nuovi post e leggerli tutti. Ogni aggiornamento costa %{cost} cuori.',
    confirm: 'Capito',
  },
  viewNotesPopup: {
    title: 'Leggi i Post del Forum',
    content:
      'In ogni forum puoi leggere i post gratis %{num} volte. Dalla quarta volta in poi ti serviranno %{cost} cuori.',
    confirm: 'Capito',
  },
  afterCreateForumPopup: {
    title: 'Creazione del Forum',
    confirm: 'Capito',
    font1: 'Include almeno %{num1} post, ciascuno con almeno %{num2} commenti.',
    font2: 'Ogni utente può creare gratis %{num} forum.',
    font3: 'Ogni creazione successiva costa %{cost} Cuori.',
  },
  createForumPostPopup: {
    title: 'Create Forum Post',
    content: 'Your first post is free. Each additional post costs %{cost} hearts',
  },
  forumGuidePopup: {
    title: 'Guida del Forum',
    button: 'Capito',
    ForumThemeSelection: {
      label: 'Selezione del Tema del Forum:',
      font1:
        'Puoi creare un tema tutto tuo o sceglierne uno tra quelli ufficiali consigliati. Non dimenticare di selezionare la persona e il personaggio con cui vuoi partecipare!',
    },
    CreateAForum: {
      label: 'Crea un Forum:',
      font1:
        'Leggi tutti i post generati nel tuo forum. La prima creazione è gratuita, ognuna delle successive costa %{cost} cuori.',
    },
    PostYourOwnThread: {
      label: 'Pubblica il Tuo Thread:',
      font1: 'Il tuo primo post è gratuito. Ogni post successivo costa %{cost} cuori.',
    },
    RefreshPosts: {
      label: 'Aggiorna i Post:',
      font1: 'Aggiorna per generare nuovi post e leggerli tutti. Ogni aggiornamento costa %{cost} cuori.',
    },
    LoadMoreComments: { label: 'Carica Altri Commenti:', font1: 'Ogni caricamento costa %{cost} cuori.' },
    Comment: { label: 'Commenta:', font1: 'Ogni commento costa %{cost} cuori.' },
  },
  pageTitle: 'Crea un nuovo forum',
  forumTopicLabel: 'Argomento del forum',
  forumTopicPlaceholder: 'Dai al tuo forum un nome accattivante!',
  selectYourIdentityLabel: 'La tua persona',
  chooseTheRoleToJoinTheForumLabel: 'Personaggio partecipante',
  detailedDescriptionLabel: 'Descrizione dettagliata',
  detailedDescriptionPlaceholder:
    "Racconta di che cosa si può parlare qui e, se vuoi, aggiungi l'ambientazione o la storia dei personaggi per rendere tutto più coinvolgente!",
  errorToast1: '%{field} non può superare i %{length} caratteri',
  createForumTitle: 'Crea Forum',
  updateForumTitle: 'Modifica Forum',
  deleteBtn: 'Elimina',
  editBtn: 'Modifica',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Post del Forum',
  noteTitlePlaceholder: 'Inserisci il titolo completo del post',
  noteContentPlaceholder: 'Inserisci il testo del post',
  noteAnonymouslySubmitButton: 'Pubblica in modo anonimo ',
  noteAnonymouslySubmitButtonTips:
    '(Una volta abilitato, gli altri utenti non potranno conoscere la tua vera identità)',
  searchPlaceholder1: 'Cerca la tua persona',
  searchTitle1: "Scegli un'identità",
  searchBtn: 'Conferma',
  searchPlaceholder2: 'Cerca personaggi',
  searchTitle2: 'Seleziona i personaggi',
  noteType1: 'Popolare',
  noteType2: 'Nuovo',
  replyBtn: 'Rispondi',
  me: 'IO',
  noteSendInputPlaceholder: 'Lascia un bel commento!',
  noteLoadMoreMessages: 'Caricare nuovi commenti?',
  commitCreateForumBtn: 'Crea',
  commitUpdateForumBtn: 'Aggiorna',
  ceateErrorToast1: 'Impossibile creare il forum',
  forumMineTitle: 'Il mio spazio',
  createNoteErrorToast1: 'Impossibile creare il post del forum',
  noForumData: 'Ancora niente nel forum',
  customizeThemeBtn: 'Personalizza il tema',
  free: 'gratis',
  poll: 'Sondaggio',
  votes: 'voti',
  replying: 'In attesa di risposta',
} satisfies Namespace<'forum'>;
