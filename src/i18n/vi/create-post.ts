/*
 * Vietnamese wording for writing, unlocking, swapping and deleting posts, and for the replies
 * beneath them. Confirmation popups carry their own title, question and action label, while the
 * flat keys cover the editor, its failure message and the reply counters.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, %{num1} is the daily free count and %{num2} the first paid post, so the second
 * must be one higher: 3 free posts means paying from post 4. The community rules use num2 for the
 * free count instead, so values cannot be passed across by name.
 */
export default {
  unlockPopup: {
    title: 'Mở khóa bài viết',
    content: 'Bạn có chắc muốn mở khóa bài viết này không?',
    button2: 'Mở khóa',
  },
  changePopup: { title: 'Đổi bài viết', content: 'Bạn có chắc muốn đổi bài viết này không?', button2: 'Đổi' },
  deletePopup: { title: 'Xóa bài viết', content: 'Bạn có chắc muốn xóa bài viết này không?', button2: 'Xóa' },
  welcomeGiftPopup: {
    title: 'Quà chào mừng',
    content: 'Nhận lượt mở khóa bài viết miễn phí trong %{days} ngày đầu tiên!',
    tips: 'Nhận thêm vào ngày mai',
    button: 'Tiếp tục',
  },
  postRulePopup: {
    title: 'Đăng bài viết',
    content: `
    Mỗi tài khoản được đăng miễn phí tối đa %{num1} bài viết mỗi ngày.

    Từ bài viết thứ %{num2} trở đi, mỗi bài tốn %{cost1} Tim.
`,
    button2: 'Đã hiểu',
  },
  commentSorts: [
    { value: 'latest', label: 'Mới nhất' },
    { value: 'top', label: 'Hàng đầu' },
  ],
  label1: 'Rất tiếc, có vẻ mạng của bạn không ổn định.',
  label2: 'Vui lòng thử đăng lại.',
  pageTitle: 'Bài viết mới',
  newPostTips: 'Có bài viết mới. Nhấn để làm mới.',
  nonewPostTips: 'Chưa có bài viết mới. Hãy mở khóa trước.',
  trendingTopic: 'Chủ đề Nổi bật',
  mentionedCharacters: 'Nhân vật được nhắc đến',
  createButton: 'Đăng',
  free: 'Miễn phí',
  replyTo: 'Trả lời',
  viewReplies: 'Xem %{count} câu trả lời',
  hideReplies: 'Ẩn %{count} câu trả lời',
  totalReplies: '%{count} câu trả lời',
  replyBtn: 'Trả lời',
  inputPlaceHolder: 'Nhấn vào đây để nói gì đó...',
  notShowAgain: 'Không hiện lại',
} satisfies Namespace<'createPost'>;
