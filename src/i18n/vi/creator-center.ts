/*
 * Vietnamese labels for the creator dashboard; showCreator tells creators that weekly reports
 * begin only after %{num1} public characters exist.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Trung tâm tạo nhân vật',
  followers: 'Người theo dõi',
  characters: 'Nhân vật',
  chat: 'Trò chuyện',
  showCreator:
    'Sau khi bạn tạo ít nhất %{num1} nhân vật công khai, báo cáo tuần sẽ có từ kỳ thống kê tiếp theo',
  overview: 'Tổng quan',
  more: 'Xem thêm',
  create: 'Tạo',
  draft: 'Bản nháp',
  community: 'Cộng đồng',
} satisfies Namespace<'creatorCenter'>;
