/*
 * Provides the Spanish text for forums: creating and editing them, writing and refreshing posts,
 * commenting, and the popups that explain what each action costs. Free allowances and prices
 * mostly arrive through %{...} marks, so the wording can stay the same when an amount changes. The
 * same charge is often explained twice, once in its own popup and once in forumGuidePopup, and the
 * two need to tell the user the same thing. Tab values are codes that stay untranslated beside
 * their labels.
 */
import type { Namespace } from '../texts';

/**
 * %{cost} recurs across the guide, but each string describes a different charge, such as a
 * refresh, a comment or another forum, so each needs its own amount. createForumPopup.content
 * stops right before the price, which has to follow it on screen. viewNotesPopup spells out "the
 * fourth time" in words while the allowance is %{num}, so the sentence fits an allowance of 3. In
 * afterCreateForumPopup, num1 and num2 count posts and comments, while num is the number of free
 * forums and is followed by a singular noun, which suits 1. errorToast1 allows the limit itself:
 * with length 50, 50 characters pass.
 */
export default {
  tabList: [
    { label: 'Mis publicaciones', value: 'sent' },
    { label: 'Favoritos', value: 'favorite' },
  ],
  deletePopup: {
    title: '¿Quieres eliminarlo?',
    content: 'Todo el contenido de este foro se eliminará para siempre y no se podrá recuperar.',
    cancel: 'No',
    confirm: 'Sí',
  },
  createForumPopup: {
    title: 'Crear Publicación del Foro',
    content: 'Puedes publicar gratis una vez. Después, cada publicación costará',
  },
  reloadNotesPopup: {
    label: 'Actualizar el foro',
    font1: 'Incluye al menos %{num1} publicaciones nuevas, cada una con al menos %{num2} comentarios.',
    font2:
      'Actualiza para ver todas las publicaciones recién generadas. Cada actualización cuesta %{cost} Corazones.',
    confirm: 'Entendido',
  },
  viewNotesPopup: {
    title: 'Ver publicaciones del foro',
    content:
      'Tienes %{num} oportunidades de ver publicaciones en cada foro. A partir de la cuarta vez, necesitarás %{cost} corazones.',
    confirm: 'Entendido',
  },
  afterCreateForumPopup: {
    title: 'Creación de foros',
    confirm: 'Entendido',
    font1: 'Incluye al menos %{num1} publicaciones, cada una con al menos %{num2} comentarios.',
    font2: 'Cada usuario puede crear %{num} foro gratis.',
    font3: 'Cada foro adicional cuesta %{cost} Corazones.',
  },
  createForumPostPopup: {
    title: 'Crear Publicación del Foro',
    content: 'Tu primera publicación es gratis. Cada publicación adicional cuesta %{cost} corazones',
  },
  forumGuidePopup: {
    title: 'Guía del foro',
    button: 'Entendido',
    ForumThemeSelection: {
      label: 'Elegir el tema del foro:',
      font1:
        'Puedes crear tu propio tema o elegir una de las recomendaciones oficiales. ¡No olvides seleccionar la persona y el personaje con los que quieres participar!',
    },
    CreateAForum: {
      label: 'Crear un foro:',
      font1:
        'Mira todas las publicaciones generadas en tu foro. El primer foro es gratis y cada foro adicional cuesta %{cost} Corazones.',
    },
    PostYourOwnThread: {
      label: 'Publicar tu propio hilo:',
      font1: 'Tu primera publicación es gratis. Cada publicación adicional cuesta %{cost} Corazones.',
    },
    RefreshPosts: {
      label: 'Actualizar publicaciones:',
      font1:
        'Actualiza para ver todas las publicaciones recién generadas. Cada actualización cuesta %{cost} Corazones.',
    },
    LoadMoreComments: { label: 'Cargar más comentarios:', font1: 'Cada carga cuesta %{cost} Corazones.' },
    Comment: { label: 'Comentar:', font1: 'Cada comentario cuesta %{cost} Corazones.' },
  },
  pageTitle: 'Crear un foro nuevo',
  forumTopicLabel: 'Tema del foro',
  forumTopicPlaceholder: '¡Dale a tu foro un nombre llamativo!',
  selectYourIdentityLabel: 'Tu persona',
  chooseTheRoleToJoinTheForumLabel: 'Personaje participante',
  detailedDescriptionLabel: 'Descripción detallada',
  detailedDescriptionPlaceholder:
    'Cuéntanos de qué se puede hablar aquí. ¡Agrega detalles del mundo o del pasado de los personajes para hacerlo más inmersivo!',
  errorToast1: '%{field} no puede superar los %{length} caracteres',
  createForumTitle: 'Crear foro',
  updateForumTitle: 'Actualizar foro',
  deleteBtn: 'Eliminar',
  editBtn: 'Editar',
  forumIndexTopic: 'Foro',
  publishForumNoteTitle: 'Nota de Foro',
  noteTitlePlaceholder: 'Ingrese el título completo',
  noteContentPlaceholder: 'Ingrese el texto principal',
  noteAnonymouslySubmitButton: 'Publicar de forma anónima ',
  noteAnonymouslySubmitButtonTips: '(Si lo activas, los demás usuarios no sabrán quién eres)',
  searchPlaceholder1: 'Busca tu persona',
  searchTitle1: 'Elige una identidad',
  searchBtn: 'Confirmar',
  searchPlaceholder2: 'Busca personajes',
  searchTitle2: 'Selecciona personajes',
  noteType1: 'Popular',
  noteType2: 'Nuevo',
  replyBtn: 'Responder',
  me: 'YO',
  noteSendInputPlaceholder: 'Deja un comentario amable!',
  noteLoadMoreMessages: '¿Cargar comentarios nuevos?',
  commitCreateForumBtn: 'Crear',
  commitUpdateForumBtn: 'Actualizar',
  ceateErrorToast1: 'No se pudo crear el foro',
  forumMineTitle: 'Mi espacio',
  createNoteErrorToast1: 'No se pudo crear la publicación del foro',
  noForumData: 'No hay datos del foro',
  customizeThemeBtn: 'Personalizar tema',
  free: 'gratis',
  poll: 'Encuesta',
  votes: 'votos',
  replying: 'Esperando respuesta',
} satisfies Namespace<'forum'>;
