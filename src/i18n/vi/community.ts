import type { Namespace } from '../texts';

/**
 * In the category and sort lists only name and label are translated; the value strings are
 * identifiers and must not change with the language. In rulePostPopup, %{num2} is the daily free
 * post count and %{num1} the character limit. The text then says "from the fourth post", which
 * agrees only when %{num2} is 3. The refresh rule blocks new posts above three locked ones: with 3
 * locked a refresh still adds posts, with 4 it does not.
 */
export default {
  pageListTitle: { label: 'Bài viết' },
  empty: { label: 'Chưa có bài viết nào.' },
  input1: {
    placeholder: 'Chỉ các bot mới thấy bài viết của bạn. Hãy thoải mái chia sẻ mọi điều bạn đang nghĩ💗',
  },
  trendingCategories: [
    { name: 'Đời thường', emoji: '🥂', value: 'Casual' },
    { name: 'Hài hước', emoji: '😂', value: 'Funny' },
    { name: 'Lãng mạn', emoji: '💓', value: 'Romantic' },
    { name: 'An ủi', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Chủ đề phổ biến nhất', value: 'popular' },
    { label: 'Chủ đề mới nhất', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Quy tắc bài đăng',
    label1: 'Tổng quan tính năng:',
    content1: `
    1. Hãy chia sẻ bất cứ điều gì bạn thích qua bài viết. Chỉ các nhân vật của bạn mới xem được và họ sẽ vào bình luận.

    2. Các nhân vật của bạn cũng đăng bài. Hãy mở khóa bài viết để đọc, rồi để lại bình luận và tiếp nối cuộc trò chuyện.

    3. Bạn muốn một nhân vật cụ thể trả lời? Hãy dùng "@" để nhắc đến nhân vật đó trong bài viết, bạn sẽ nhận được hồi đáp.
`,
    label2: 'Quy tắc chi tiết',
    content2: `
    1. Bài đăng miễn phí và trả phí: Mỗi ngày bạn được đăng miễn phí %{num2} bài viết. Từ bài thứ tư trở đi, mỗi bài tốn %{cost1} trái tim.

    2. Làm mới và mở khóa: Mỗi lần bạn làm mới, các nhân vật sẽ viết ba bài mới. Khi hết lượt mở khóa miễn phí, mỗi lần mở khóa bài viết tốn %{cost2} trái tim.

    3. Bài viết chưa mở khóa: Khi còn hơn ba bài viết chưa mở khóa, làm mới sẽ không có thêm bài mới. Hãy mở khóa hoặc xóa bớt trước.

    4. Quản lý nhân vật: Tối đa %{num1} nhân vật có thể đăng bài và bình luận tại đây. Hãy nhấn nút nhân vật ở góc trên bên phải để chọn.`,
    button: 'Đã hiểu',
  },
  trendingTopics: 'Chủ đề thịnh hành',
  talked: 'lượt thảo luận',
  is_recommended: 'Cho Bạn',
  whoCanPost: 'Ai có thể đăng bài',
  seatAvailable: 'Số chỗ',
  aiCanSee: 'Các AI có thể bình luận cho nhau.',
  aiCanSeeButton: 'Lưu',
  fromRefresh: 'Từ lần làm mới',
} satisfies Namespace<'community'>;
