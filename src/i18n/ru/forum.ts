/*
 * Covers the Russian wording of a forum feature: creating and editing a forum, writing and reading
 * posts, picking a persona and characters, and the popups that explain what is free and what costs
 * hearts. Callers pass amounts as params, and ParamsOf works out the required names from the
 * English text. The compiler compares the keys and codes here with the English but treats each
 * Russian text as a plain string, so a placeholder that is dropped or renamed in a translation
 * still compiles and has to be checked by eye.
 */
import type { Namespace } from '../texts';

/**
 * createForumPopup.content breaks off after "стоит" and has no placeholder, so the sentence is
 * complete only with an amount after it; createForumPostPopup.content carries %{cost} inside
 * instead. In reloadNotesPopup.font1, num1 is the least number of new posts and num2 the least
 * number of comments on each: 5 and 3 give "не менее 5 новых постов" and "не менее 3
 * комментариев". afterCreateForumPopup uses the same pair and adds num for the free forums per
 * user. noteAnonymouslySubmitButton ends in a space, which keeps it apart from the bracketed tips
 * when the two are joined.
 */
export default {
  tabList: [
    { label: 'Мои публикации', value: 'sent' },
    { label: 'Избранное', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Удалить?',
    content: 'Всё содержимое этого форума будет удалено навсегда, без возможности восстановления.',
    cancel: 'Нет',
    confirm: 'Да',
  },
  createForumPopup: {
    title: 'Создать пост на форуме',
    content: 'Один пост можно опубликовать бесплатно. Каждый следующий стоит',
  },
  reloadNotesPopup: {
    label: 'Обновление форума',
    font1: 'Появится не менее %{num1} новых постов, у каждого — не менее %{num2} комментариев.',
    font2:
      'Обновите форум, чтобы увидеть и прочитать все новые посты. Каждое обновление стоит %{cost} сердец.',
    confirm: 'Понятно',
  },
  viewNotesPopup: {
    title: 'Просмотр постов форума',
    content:
      'На каждом форуме доступно до %{num} бесплатных просмотров постов. Начиная с четвертого каждый просмотр стоит %{cost} сердец.',
    confirm: 'Понятно',
  },
  afterCreateForumPopup: {
    title: 'Создание форума',
    confirm: 'Понятно',
    font1: 'На форуме будет не менее %{num1} постов, у каждого — не менее %{num2} комментариев.',
    font2: 'Бесплатных форумов у каждого пользователя: %{num}.',
    font3: 'Каждый следующий форум стоит %{cost} сердец.',
  },
  createForumPostPopup: {
    title: 'Создать пост на форуме',
    content: 'Первый пост бесплатный. Каждый следующий стоит %{cost} сердец',
  },
  forumGuidePopup: {
    title: 'Как устроен форум',
    button: 'Понятно',
    ForumThemeSelection: {
      label: 'Выбор темы форума:',
      font1:
        'Придумайте свою тему или выберите одну из рекомендованных. Не забудьте указать свою персону и персонажа, который будет участвовать!',
    },
    CreateAForum: {
      label: 'Создание форума:',
      font1:
        'Читайте все сгенерированные посты на своем форуме. Первый форум бесплатный, каждый следующий стоит %{cost} сердец.',
    },
    PostYourOwnThread: {
      label: 'Свой пост:',
      font1: 'Первый пост бесплатный. Каждый следующий стоит %{cost} сердец.',
    },
    RefreshPosts: {
      label: 'Обновление постов:',
      font1:
        'Обновите форум, чтобы увидеть и прочитать все новые посты. Каждое обновление стоит %{cost} сердец.',
    },
    LoadMoreComments: {
      label: 'Загрузка новых комментариев:',
      font1: 'Каждая загрузка стоит %{cost} сердец.',
    },
    Comment: { label: 'Комментарий:', font1: 'Сердец за комментарий: %{cost}.' },
  },
  pageTitle: 'Создать новый форум',
  forumTopicLabel: 'Тема форума',
  forumTopicPlaceholder: 'Придумайте яркое название!',
  selectYourIdentityLabel: 'Ваша персона',
  chooseTheRoleToJoinTheForumLabel: 'Персонаж-участник',
  detailedDescriptionLabel: 'Подробное описание',
  detailedDescriptionPlaceholder:
    'Расскажите, о чем здесь можно говорить, — а для полного погружения добавьте описание мира или предысторию персонажа!',
  errorToast1: 'Поле «%{field}» должно быть не длиннее %{length} символов',
  createForumTitle: 'Создать форум',
  updateForumTitle: 'Изменить форум',
  deleteBtn: 'Удалить',
  editBtn: 'Изменить',
  forumIndexTopic: 'Форум',
  publishForumNoteTitle: 'Публикация на форуме',
  noteTitlePlaceholder: 'Введите заголовок публикации',
  noteContentPlaceholder: 'Введите основной текст',
  noteAnonymouslySubmitButton: 'Опубликовать анонимно ',
  noteAnonymouslySubmitButtonTips: '(Другие пользователи не узнают, кто вы на самом деле)',
  searchPlaceholder1: 'Найти свою персону',
  searchTitle1: 'Выберите персону',
  searchBtn: 'Подтвердить',
  searchPlaceholder2: 'Поиск персонажей',
  searchTitle2: 'Выберите персонажей',
  noteType1: 'Популярное',
  noteType2: 'Новое',
  replyBtn: 'Ответить',
  me: 'Я',
  noteSendInputPlaceholder: 'Напишите что-нибудь доброе!',
  noteLoadMoreMessages: 'Загрузить новые комментарии?',
  commitCreateForumBtn: 'Создать',
  commitUpdateForumBtn: 'Обновить',
  ceateErrorToast1: 'Не удалось создать форум',
  forumMineTitle: 'Мое',
  createNoteErrorToast1: 'Не удалось создать публикацию',
  noForumData: 'Здесь пока ничего нет',
  customizeThemeBtn: 'Своя тема',
  free: 'бесплатно',
  poll: 'Опрос',
  votes: 'голосов',
  replying: 'Ожидание ответа',
} satisfies Namespace<'forum'>;
