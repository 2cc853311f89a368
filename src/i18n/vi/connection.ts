/*
 * Vietnamese labels for choosing which characters or friends to connect with; pageTitle holds the
 * heading, the question and the explanation as separate strings.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Mời thêm bạn bè' },
  suggested: { label: 'Gợi ý' },
  searchPlaceholder: { label: 'Tìm thêm nhân vật' },
  selectAll: { label: 'Chọn tất cả' },
  pageTitle: {
    label: 'Kết nối của tôi',
    label2: 'Bạn muốn kết nối với ai?',
    label3: 'Bạn có thể thoải mái đăng bài, những người bạn chọn sẽ xem và trả lời được.',
  },
  button: { confirm: 'Xác nhận' },
} satisfies Namespace<'connection'>;
