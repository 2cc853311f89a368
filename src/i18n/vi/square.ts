/*
 * Provides the Vietnamese text of the home tabs and the character and creator rankings, along with
 * two popups that explain when those rankings refresh. The filter lists pair a visible label with
 * an untranslated value, and the popups describe the same filters in prose, so the lists and the
 * explanations have to be changed together.
 */
import type { Namespace } from '../texts';

/**
 * popupBanner explains the four periods of cate1, and rankRules the three creator rankings of
 * cate3. Both lists show 'Tất cả', but the value is 'all' in one and 'total_msg' in the other, so
 * a label can't serve as a key. In rankRules.content the line breaks, blank lines and six-space
 * indents are part of the string; re-indenting the source changes the text.
 */
export default {
  home_tabs3: [
    { label: '👣 Theo dõi', value: 'following' },
    { label: '👍 Đề xuất', value: 'recommend' },
    { label: '🔥 Phổ biến', value: 'popular' },
  ],
  cate3: [
    { label: 'Tất cả', value: 'total_msg' },
    { label: 'Xu hướng', value: 'week_msg' },
    { label: 'Người theo dõi', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Nhân vật', value: 'character' },
    { label: 'Tác giả', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Tất cả', value: 'all' },
      { label: 'Ngày', value: 'day' },
      { label: 'Tuần', value: 'week' },
      { label: 'Tháng', value: 'month' },
    ],
  },
  empty: { label: 'Không tìm thấy nhân vật bạn cần.', btnTxt: 'Tạo ngay' },
  popupBanner: {
    title: 'Lịch cập nhật',
    label1: 'Tất cả: Cập nhật 3 tháng một lần, vào ngày 1 lúc 11:00 (giờ JST)',
    label2: 'Ngày: Cập nhật hằng ngày lúc 11:00 (giờ JST)',
    label3: 'Tuần: Cập nhật thứ Hai hằng tuần lúc 11:00 (giờ JST)',
    label4: 'Tháng: Cập nhật ngày 1 hằng tháng lúc 11:00 (giờ JST)',
  },
  rankRules: {
    title: 'Quy tắc xếp hạng nhà sáng tạo',
    content: `1. Có ba bảng xếp hạng nhà sáng tạo: Tất cả, Xu hướng và Người theo dõi.

      2. Tất cả: cập nhật hằng ngày lúc 11:00 (giờ Tokyo). Xếp hạng 20 nhà sáng tạo dẫn đầu theo tổng số lượt chat với các nhân vật của họ tính đến lúc cập nhật.

      3. Xu hướng: cập nhật hằng ngày lúc 11:00 (giờ Tokyo). Xếp hạng 20 nhà sáng tạo dẫn đầu theo mức tăng tương tác chat với các nhân vật của họ trong 1 ngày qua.

      4. Người theo dõi: cập nhật hằng ngày lúc 11:00 (giờ Tokyo). Xếp hạng 20 nhà sáng tạo dẫn đầu theo số người theo dõi.

      5. Chỉ tính số lượt chat với các nhân vật công khai.`,
  },
  nofollowData: 'Chưa có nội dung. Hãy theo dõi thêm các nhà sáng tạo!',
  foryou: 'Cho Bạn',
  chat: 'Trò chuyện',
  characters: 'Nhân vật',
  followers: 'Người theo dõi',
} satisfies Namespace<'square'>;
