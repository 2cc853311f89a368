/*
 * Holds the Korean wording of the forum: creating and editing one, posting in it, refreshing posts
 * and commenting. Popups explain the price before an action, and forumGuidePopup gathers the same
 * rules by topic. Prices and most counts are passed in as named values, so they can change without
 * a new translation. The remaining texts cover form fields, persona and character search, and
 * failure messages.
 */
import type { Namespace } from '../texts';

/**
 * In reloadNotesPopup and afterCreateForumPopup, %{num1} is the minimum number of posts and
 * %{num2} the minimum comments per post: 5 and 3 promise at least 15 comments.
 * afterCreateForumPopup also needs %{num} for the free creations. viewNotesPopup names the fourth
 * view as the first paid one, which corresponds to a %{num} of 3. errorToast1 writes the particle
 * as 은(는), so it fits field names ending in either a vowel or a consonant. Deleting a forum is
 * described as permanent, so deletePopup belongs before the deletion.
 */
export default {
  tabList: [
    { label: '내 게시물', value: 'sent' },
    { label: '즐겨찾기', value: 'favorite' },
  ],
  deletePopup: {
    title: '삭제하시겠습니까?',
    content: '이 포럼의 모든 콘텐츠가 영구적으로 삭제되며 복구할 수 없습니다.',
    cancel: '아니요',
    confirm: '예',
  },
  createForumPopup: {
    title: '포럼을 만드시겠습니까?',
    content: '포럼을 만들면 다른 사람들과 생각을 나눌 수 있습니다.',
  },
  reloadNotesPopup: {
    label: '포럼 새로고침',
    font1: '새 게시물이 최소 %{num1}개 포함되며, 게시물마다 댓글이 최소 %{num2}개 달립니다.',
    font2:
      '새로고침하면 새로 생성된 게시물을 모두 볼 수 있습니다. 새로고침할 때마다 %{cost} 하트가 필요합니다.',
    confirm: '확인',
  },
  viewNotesPopup: {
    title: '포럼 게시물 보기',
    content:
      '포럼마다 게시물을 볼 수 있는 기회가 %{num}회 주어집니다. 네 번째부터는 %{cost} 하트가 필요합니다.',
    confirm: '확인',
  },
  afterCreateForumPopup: {
    title: '포럼 만들기',
    confirm: '확인',
    font1: '게시물이 최소 %{num1}개 포함되며, 게시물마다 댓글이 최소 %{num2}개 달립니다.',
    font2: '사용자마다 포럼을 %{num}회 무료로 만들 수 있습니다.',
    font3: '이후에는 만들 때마다 %{cost} 하트가 필요합니다.',
  },
  createForumPostPopup: {
    title: '포럼 게시물 작성',
    content: '첫 게시물은 무료입니다. 이후에는 게시물마다 %{cost} 하트가 필요합니다',
  },
  forumGuidePopup: {
    title: '포럼 가이드',
    button: '확인',
    ForumThemeSelection: {
      label: '포럼 테마 선택:',
      font1:
        '나만의 테마를 만들거나 공식 추천 테마 중에서 고를 수 있습니다. 참여할 페르소나와 캐릭터를 선택하는 것도 잊지 마세요!',
    },
    CreateAForum: {
      label: '포럼 만들기:',
      font1:
        '포럼에 생성된 모든 게시물을 볼 수 있습니다. 처음 한 번은 무료이며, 이후에는 만들 때마다 %{cost} 하트가 필요합니다.',
    },
    PostYourOwnThread: {
      label: '내 스레드 올리기:',
      font1: '첫 게시물은 무료입니다. 이후에는 게시물마다 %{cost} 하트가 필요합니다.',
    },
    RefreshPosts: {
      label: '게시물 새로고침:',
      font1:
        '새로고침하면 새로 생성된 게시물을 모두 볼 수 있습니다. 새로고침할 때마다 %{cost} 하트가 필요합니다.',
    },
    LoadMoreComments: { label: '댓글 더 불러오기:', font1: '불러올 때마다 %{cost} 하트가 필요합니다.' },
    Comment: { label: '댓글:', font1: '댓글마다 %{cost} 하트가 필요합니다.' },
  },
  pageTitle: '새 포럼 만들기',
  forumTopicLabel: '포럼 주제',
  forumTopicPlaceholder: '눈길을 끄는 포럼 이름을 지어 주세요!',
  selectYourIdentityLabel: '당신의 페르소나',
  chooseTheRoleToJoinTheForumLabel: '참여 캐릭터',
  detailedDescriptionLabel: '상세 설명',
  detailedDescriptionPlaceholder:
    '여기서 어떤 이야기를 나눌 수 있는지 알려 주세요. 세계관이나 캐릭터의 배경 설정을 더하면 몰입감이 한층 높아집니다!',
  errorToast1: '%{field}은(는) %{length}자를 초과할 수 없습니다',
  createForumTitle: '포럼 만들기',
  updateForumTitle: '포럼 수정',
  deleteBtn: '삭제',
  editBtn: '편집',
  forumIndexTopic: '포럼',
  publishForumNoteTitle: '포럼 게시물',
  noteTitlePlaceholder: '게시물 제목을 빠짐없이 입력해 주세요',
  noteContentPlaceholder: '본문을 입력해 주세요',
  noteAnonymouslySubmitButton: '익명으로 게시 ',
  noteAnonymouslySubmitButtonTips: '(켜면 다른 사용자가 당신이 누구인지 알 수 없습니다)',
  searchPlaceholder1: '내 페르소나 검색',
  searchTitle1: '페르소나 선택',
  searchBtn: '확인',
  searchPlaceholder2: '캐릭터 검색',
  searchTitle2: '캐릭터 선택',
  noteType1: '인기',
  noteType2: '최신',
  replyBtn: '답변',
  me: '나',
  noteSendInputPlaceholder: '따뜻한 댓글을 남겨 주세요!',
  noteLoadMoreMessages: '새 댓글을 불러오시겠습니까?',
  commitCreateForumBtn: '만들기',
  commitUpdateForumBtn: '수정',
  ceateErrorToast1: '포럼을 만들지 못했습니다',
  forumMineTitle: '내 활동',
  createNoteErrorToast1: '포럼 게시물을 올리지 못했습니다',
  noForumData: '포럼 데이터 없음',
  customizeThemeBtn: '테마 직접 만들기',
  free: '무료',
  poll: '투표',
  votes: '표',
  replying: '답변 기다리는 중',
} satisfies Namespace<'forum'>;
