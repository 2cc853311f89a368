/*
 * Supplies the Portuguese text for user-created forums: setting one up, posting and commenting in
 * it, refreshing it and deleting it. Popups explain what each paid action costs before it happens,
 * while the flat keys after them label the forms, search boxes, buttons and failure messages.
 * Amounts and limits arrive through %{...} tokens, so the prices themselves are not kept here. The
 * guide popup restates the rules of the single-purpose popups, which means a change to a rule
 * usually touches two places.
 */
import type { Namespace } from '../texts';

/**
 * In tabList the label is translated but value is a fixed identifier, so only label may change
 * with the language. Token names must stay as written, and the same name can carry a different
 * amount in each string: %{cost} is a refresh price in one and a comment price in another. In
 * viewNotesPopup the words "quarta vez" are fixed text that fits num = 3, giving three views
 * before the charge starts at the fourth. Likewise "%{num} fórum" in afterCreateForumPopup is
 * singular and reads correctly for 1. For errorToast1, field "Tópico do fórum" and length 30 give
 * "Tópico do fórum não pode ter mais de 30 caracteres".
 */
export default {
  tabList: [
    { label: 'Minhas publicações', value: 'sent' },
    { label: 'Favoritos', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Deseja excluir?',
    content: 'Todo o conteúdo deste fórum será excluído permanentemente e não poderá ser recuperado.',
    cancel: 'Não',
    confirm: 'Sim',
  },
  createForumPopup: {
    title: 'Deseja criar um fórum?',
    content: 'Um fórum serve para compartilhar ideias com outras pessoas.',
  },
  reloadNotesPopup: {
    label: 'Atualização do fórum',
    font1: 'Inclui pelo menos %{num1} novas publicações, cada uma com pelo menos %{num2} comentários.',
    font2: 'Atualize para gerar novas publicações e ver todas elas. Cada atualização custa %{cost} corações.',
    confirm: 'Entendi',
  },
  viewNotesPopup: {
    title: 'Ver publicações do fórum',
    content:
      'Você tem %{num} chances de ver publicações em cada fórum. A partir da quarta vez, serão necessários %{cost} corações.',
    confirm: 'Entendi',
  },
  afterCreateForumPopup: {
    title: 'Criação de fórum',
    confirm: 'Entendi',
    font1: 'Inclui pelo menos %{num1} publicações, cada uma com pelo menos %{num2} comentários.',
    font2: 'Cada usuário pode criar %{num} fórum de graça.',
    font3: 'As criações seguintes custam %{cost} Corações cada.',
  },
  createForumPostPopup: {
    title: 'Criar postagem no fórum',
    content: 'Sua primeira postagem é gratuita. Cada postagem adicional custa %{cost} corações',
  },
  forumGuidePopup: {
    title: 'Guia do fórum',
    button: 'Entendi',
    ForumThemeSelection: {
      label: 'Escolha do tema do fórum:',
      font1:
        'Você pode criar seu próprio tema ou escolher uma das recomendações oficiais. Não se esqueça de selecionar a persona e o personagem com que quer participar!',
    },
    CreateAForum: {
      label: 'Criar um fórum:',
      font1:
        'Veja todas as publicações geradas no seu fórum. A primeira criação é gratuita, e cada uma das seguintes custa %{cost} corações.',
    },
    PostYourOwnThread: {
      label: 'Publicar sua própria postagem:',
      font1: 'Sua primeira postagem é gratuita. Cada postagem adicional custa %{cost} corações.',
    },
    RefreshPosts: {
      label: 'Atualizar publicações:',
      font1:
        'Atualize para gerar novas publicações e ver todas elas. Cada atualização custa %{cost} corações.',
    },
    LoadMoreComments: {
      label: 'Carregar mais comentários:',
      font1: 'Custa %{cost} corações por carregamento.',
    },
    Comment: { label: 'Comentar:', font1: 'Custa %{cost} corações por comentário.' },
  },
  pageTitle: 'Criar um novo fórum',
  forumTopicLabel: 'Tópico do fórum',
  forumTopicPlaceholder: 'Dê um nome marcante ao seu fórum!',
  selectYourIdentityLabel: 'Sua Persona',
  chooseTheRoleToJoinTheForumLabel: 'Personagem participante',
  detailedDescriptionLabel: 'Descrição detalhada',
  detailedDescriptionPlaceholder:
    'Conte sobre o que as pessoas podem conversar aqui e, se quiser, acrescente detalhes do mundo ou da história dos personagens para deixar tudo mais imersivo!',
  errorToast1: '%{field} não pode ter mais de %{length} caracteres',
  createForumTitle: 'Criar fórum',
  updateForumTitle: 'Atualizar fórum',
  deleteBtn: 'Excluir',
  editBtn: 'Editar',
  forumIndexTopic: 'Fórum',
  publishForumNoteTitle: 'Postagem do fórum',
  noteTitlePlaceholder: 'Digite o título completo da postagem',
  noteContentPlaceholder: 'Digite o texto principal',
  noteAnonymouslySubmitButton: 'Publicar anonimamente ',
  noteAnonymouslySubmitButtonTips:
    '(Com esta opção ativada, outros usuários não saberão sua verdadeira identidade)',
  searchPlaceholder1: 'Pesquise sua persona',
  searchTitle1: 'Escolha uma identidade',
  searchBtn: 'Confirmar',
  searchPlaceholder2: 'Pesquise personagens',
  searchTitle2: 'Selecione roles',
  noteType1: 'Popular',
  noteType2: 'New',
  replyBtn: 'Responder',
  me: 'EU',
  noteSendInputPlaceholder: 'Deixe um comentário legal!',
  noteLoadMoreMessages: 'Carregar novos comentários?',
  commitCreateForumBtn: 'Criar',
  commitUpdateForumBtn: 'Atualizar',
  ceateErrorToast1: 'Falha ao criar o fórum',
  forumMineTitle: 'Meus',
  createNoteErrorToast1: 'Falha ao criar a postagem',
  noForumData: 'Nenhum fórum por aqui',
  customizeThemeBtn: 'Personalizar tema',
  free: 'gratuito',
  poll: 'Enquete',
  votes: 'votos',
  replying: 'Aguardando resposta',
} satisfies Namespace<'forum'>;
