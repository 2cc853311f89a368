/*
 * Supplies the French text for user-made forums: creating and editing one, choosing a persona and
 * characters, posting, commenting and refreshing. Popups explain what is free and what costs
 * hearts, and a guide popup repeats those rules by topic, so a pricing change touches several
 * strings. Prices come in through %{cost}, which stands for a different action in each popup; the
 * caller has to pass the price of that action. Tabs pair a translated label with an untranslated
 * value, so code can compare the value whatever the language.
 */
import type { Namespace } from '../texts';

/**
 * Some sentences agree only with certain numbers. viewNotesPopup inserts %{num} free views but
 * spells out that payment starts at the fourth, so it reads correctly only when num is 3. The
 * guide says the first forum is free, which matches afterCreateForumPopup only when num is 1; with
 * a cost of 50, three forums would then total 100 hearts. errorToast1 is inclusive, so a length of
 * 20 still permits 20 characters. The search strings ending in 1 concern the persona and those
 * ending in 2 the characters, and swapping them would mislabel both pickers.
 */
export default {
  tabList: [
    { label: 'Mes publications', value: 'sent' },
    { label: 'Favoris', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Voulez-vous le supprimer ?',
    content: 'Tout le contenu de ce forum sera définitivement supprimé et ne pourra pas être récupéré.',
    cancel: 'Non',
    confirm: 'Oui',
  },
  createForumPopup: {
    title: 'Voulez-vous créer un forum ?',
    content: "Vous pouvez créer un forum pour partager vos idées avec d'autres.",
  },
  reloadNotesPopup: {
    label: 'Actualiser le Forum',
    font1: 'Comprend au moins %{num1} nouvelles publications, chacune avec au moins %{num2} commentaires.',
    font2:
      'Actualisez pour découvrir toutes les nouvelles publications générées. Chaque actualisation coûte %{cost} Cœurs.',
    confirm: 'Compris',
  },
  viewNotesPopup: {
    title: 'Voir les publications du forum',
    content:
      'Vous pouvez consulter les publications %{num} fois gratuitement dans chaque forum. À partir de la quatrième fois, il vous faudra %{cost} cœurs.',
    confirm: 'Compris',
  },
  afterCreateForumPopup: {
    title: 'Création du Forum',
    confirm: 'Compris',
    font1: 'Comprend au moins %{num1} publications, chacune avec au moins %{num2} commentaires.',
    font2: 'Chaque utilisateur a droit à %{num} création de forum gratuite.',
    font3: 'Les créations suivantes coûtent %{cost} Cœurs chacune.',
  },
  createForumPostPopup: {
    title: 'Publier sur le forum',
    content:
      'Votre première publication est gratuite. Chaque publication supplémentaire coûte %{cost} cœurs.',
  },
  forumGuidePopup: {
    title: 'Guide du Forum',
    button: 'Compris',
    ForumThemeSelection: {
      label: 'Choisir le Thème du Forum :',
      font1:
        "Créez votre propre thème ou choisissez parmi les recommandations officielles. N'oubliez pas de sélectionner le persona et le personnage avec lesquels vous voulez participer !",
    },
    CreateAForum: {
      label: 'Créer un Forum :',
      font1:
        'Consultez toutes les publications générées dans votre forum. La première création est gratuite, puis chacune coûte %{cost} Cœurs.',
    },
    PostYourOwnThread: {
      label: 'Publier Votre Propre Sujet :',
      font1:
        'Votre première publication est gratuite. Chaque publication supplémentaire coûte %{cost} Cœurs.',
    },
    RefreshPosts: {
      label: 'Actualiser les Publications :',
      font1:
        'Actualisez pour découvrir toutes les nouvelles publications générées. Chaque actualisation coûte %{cost} Cœurs.',
    },
    LoadMoreComments: {
      label: 'Charger Plus de Commentaires :',
      font1: 'Coûte %{cost} Cœurs par chargement.',
    },
    Comment: { label: 'Commenter :', font1: 'Coûte %{cost} Cœurs par commentaire.' },
  },
  pageTitle: 'Créer un nouveau forum',
  forumTopicLabel: 'Sujet du forum',
  forumTopicPlaceholder: 'Donnez un nom accrocheur à votre forum !',
  selectYourIdentityLabel: 'Votre Persona',
  chooseTheRoleToJoinTheForumLabel: 'Personnage Participant',
  detailedDescriptionLabel: 'Description détaillée',
  detailedDescriptionPlaceholder:
    "Dites-nous de quoi on peut parler ici — et n'hésitez pas à décrire l'univers ou le passé des personnages pour plus d'immersion !",
  errorToast1: 'Le champ « %{field} » ne peut pas dépasser %{length} caractères',
  createForumTitle: 'Créer un Forum',
  updateForumTitle: 'Mettre à Jour le Forum',
  deleteBtn: 'Supprimer',
  editBtn: 'Modifier',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Publication du Forum',
  noteTitlePlaceholder: 'Saisissez le titre complet',
  noteContentPlaceholder: 'Saisissez votre texte',
  noteAnonymouslySubmitButton: 'Publier anonymement ',
  noteAnonymouslySubmitButtonTips:
    '(Une fois activé, les autres utilisateurs ne peuvent pas connaître votre identité réelle)',
  searchPlaceholder1: 'Rechercher votre persona',
  searchTitle1: 'Choisir une identité',
  searchBtn: 'Confirmer',
  searchPlaceholder2: 'Rechercher des personnages',
  searchTitle2: 'Choisir les personnages',
  noteType1: 'Populaire',
  noteType2: 'Nouveau',
  replyBtn: 'Répondre',
  me: 'MOI',
  noteSendInputPlaceholder: 'Laissez un mot gentil!',
  noteLoadMoreMessages: 'Charger de nouveaux commentaires?',
  commitCreateForumBtn: 'Créer',
  commitUpdateForumBtn: 'Mettre à jour',
  ceateErrorToast1: 'Échec de la création du forum',
  forumMineTitle: 'Mon espace',
  createNoteErrorToast1: 'Échec de la publication sur le forum',
  noForumData: 'Rien à afficher pour le moment',
  customizeThemeBtn: 'Thème personnalisé',
  free: 'gratuit',
  poll: 'Sondage',
  votes: 'votes',
  replying: "En attente d'une réponse",
} satisfies Namespace<'forum'>;
