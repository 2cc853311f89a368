/*
 * Vietnamese wording for forums: creating one, posting in it, refreshing it, commenting and
 * picking the persona and characters that take part. Popups explain what each action yields and
 * costs, and the flat keys below them label the forms, lists and error messages. Prices and counts
 * are mostly tokens, so the caller supplies them. In tabList, sent and favorite are identifiers
 * and stay untranslated.
 */
import type { Namespace } from '../texts';

/**
 * The token %{cost} recurs in five sections of forumGuidePopup, for creating, posting, refreshing,
 * loading comments and commenting, so each string needs the price of its own action. The
 * createForumPopup content stops right after "will cost", leaving the amount to follow it. Some
 * limits are fixed words: "from the fourth time" in viewNotesPopup fits only when %{num} is 3, and
 * the guide's free first creation matches afterCreateForumPopup only when its %{num} is 1. The
 * errorToast1 limit is inclusive: at a %{length} of 20, 20 characters still pass.
 */
export default {
  tabList: [
    { label: 'Bài đăng của tôi', value: 'sent' },
    { label: 'Yêu thích', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Bạn có muốn xóa không?',
    content: 'Toàn bộ nội dung trong diễn đàn này sẽ bị xóa vĩnh viễn và không thể khôi phục.',
    cancel: 'Không',
    confirm: 'Có',
  },
  createForumPopup: {
    title: 'Tạo bài đăng diễn đàn',
    content: 'Bạn được đăng miễn phí một lần. Sau đó, mỗi bài đăng sẽ tốn',
  },
  reloadNotesPopup: {
    label: 'Diễn đàn Refresh',
    font1: 'Gồm ít nhất %{num1} bài đăng mới, mỗi bài có ít nhất %{num2} bình luận.',
    font2: 'Làm mới để xem tất cả bài đăng vừa được tạo. Mỗi lần làm mới tốn %{cost} trái tim.',
    confirm: 'Đã hiểu',
  },
  viewNotesPopup: {
    title: 'Xem bài đăng diễn đàn',
    content:
      'Bạn có %{num} lượt xem bài đăng trong mỗi diễn đàn. Từ lần thứ tư trở đi, bạn cần %{cost} trái tim.',
    confirm: 'Đã hiểu',
  },
  afterCreateForumPopup: {
    title: 'Tạo diễn đàn',
    confirm: 'Đã hiểu',
    font1: 'Gồm ít nhất %{num1} bài đăng, mỗi bài có ít nhất %{num2} bình luận.',
    font2: 'Mỗi người dùng có %{num} lượt tạo diễn đàn miễn phí.',
    font3: 'Mỗi lần tạo sau đó tốn %{cost} trái tim.',
  },
  createForumPostPopup: {
    title: 'Tạo bài đăng diễn đàn',
    content:
      'Hãy chia sẻ ý tưởng với mọi người qua bài đăng trên diễn đàn. Bài đăng đầu tiên được miễn phí. Mỗi bài đăng tiếp theo tốn %{cost} trái tim',
  },
  forumGuidePopup: {
    title: 'Hướng dẫn diễn đàn',
    button: 'Đã hiểu',
    ForumThemeSelection: {
      label: 'Chọn chủ đề diễn đàn:',
      font1:
        'Bạn có thể tự tạo chủ đề hoặc chọn từ các đề xuất chính thức. Đừng quên chọn persona và nhân vật sẽ tham gia!',
    },
    CreateAForum: {
      label: 'Tạo diễn đàn:',
      font1:
        'Xem tất cả bài đăng được tạo trong diễn đàn của bạn. Lần tạo đầu tiên miễn phí, mỗi lần tiếp theo tốn %{cost} trái tim.',
    },
    PostYourOwnThread: {
      label: 'Đăng bài của riêng bạn:',
      font1: 'Bài đăng đầu tiên được miễn phí. Mỗi bài đăng tiếp theo tốn %{cost} trái tim.',
    },
    RefreshPosts: {
      label: 'Làm mới bài đăng:',
      font1: 'Làm mới để xem tất cả bài đăng vừa được tạo. Mỗi lần làm mới tốn %{cost} trái tim.',
    },
    LoadMoreComments: { label: 'Tải thêm bình luận:', font1: 'Mỗi lần tải tốn %{cost} trái tim.' },
    Comment: { label: 'Bình luận:', font1: 'Mỗi bình luận tốn %{cost} trái tim.' },
  },
  pageTitle: 'Tạo diễn đàn mới',
  forumTopicLabel: 'Chủ đề diễn đàn',
  forumTopicPlaceholder: 'Hãy đặt cho diễn đàn một cái tên thật cuốn hút!',
  selectYourIdentityLabel: 'Persona của bạn',
  chooseTheRoleToJoinTheForumLabel: 'Nhân vật tham gia',
  detailedDescriptionLabel: 'Mô tả chi tiết',
  detailedDescriptionPlaceholder:
    'Hãy cho biết mọi người có thể bàn về điều gì ở đây — bạn cũng có thể thêm bối cảnh thế giới hoặc câu chuyện của nhân vật để diễn đàn sống động hơn!',
  errorToast1: '%{field} không được vượt quá %{length} ký tự',
  createForumTitle: 'Tạo diễn đàn',
  updateForumTitle: 'Cập nhật diễn đàn',
  deleteBtn: 'Xóa',
  editBtn: 'Sửa',
  forumIndexTopic: 'Diễn đàn',
  publishForumNoteTitle: 'Bài đăng diễn đàn',
  noteTitlePlaceholder: 'Vui lòng nhập đầy đủ tiêu đề bài đăng',
  noteContentPlaceholder: 'Vui lòng nhập nội dung',
  noteAnonymouslySubmitButton: 'Đăng ẩn danh ',
  noteAnonymouslySubmitButtonTips: '(Khi bật, người dùng khác sẽ không biết danh tính thật của bạn)',
  searchPlaceholder1: 'Tìm Persona của bạn',
  searchTitle1: 'Chọn danh tính',
  searchBtn: 'Xác nhận',
  searchPlaceholder2: 'Tìm nhân vật',
  searchTitle2: 'Chọn nhân vật',
  noteType1: 'Phổ biến',
  noteType2: 'Mới',
  replyBtn: 'Trả lời',
  me: 'TÔI',
  noteSendInputPlaceholder: 'Hãy để lại một bình luận dễ thương!',
  noteLoadMoreMessages: 'Tải bình luận mới?',
  commitCreateForumBtn: 'Tạo',
  commitUpdateForumBtn: 'Cập nhật',
  ceateErrorToast1: 'Không tạo được diễn đàn',
  forumMineTitle: 'Của tôi',
  createNoteErrorToast1: 'Không tạo được bài đăng diễn đàn',
  noForumData: 'Chưa có dữ liệu diễn đàn',
  customizeThemeBtn: 'Tự tạo chủ đề',
  free: 'Miễn phí',
  poll: 'Bình chọn',
  votes: 'lượt bình chọn',
  replying: 'Đang chờ trả lời',
} satisfies Namespace<'forum'>;
