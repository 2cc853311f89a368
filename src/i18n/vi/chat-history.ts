/*
 * Vietnamese labels for the chat list; `remove` and `unpin` are separate actions, and the empty
 * state invites the user to explore.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Yêu thích của tôi' },
  seeAll: { label: 'Xem tất cả' },
  recentChats: { label: 'Trò chuyện gần đây' },
  remove: { label: 'Xóa' },
  pin: { label: 'Ghim' },
  unpin: { label: 'Bỏ ghim' },
  banned: { label: 'Bị chặn' },
  empty: { label: 'Bạn chưa bắt đầu cuộc trò chuyện nào.', btnTxt: 'Khám phá ngay' },
} satisfies Namespace<'chatHistory'>;
