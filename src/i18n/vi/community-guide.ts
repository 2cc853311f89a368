/*
 * The community rules in Vietnamese, as one Markdown text. It goes from what gets a character
 * banned, through what a ban means for chats with it, to the limits placed on creators who break
 * the rules repeatedly.
 */
import type { Namespace } from '../texts';

/**
 * Spacing is part of the format: blank lines separate the blocks, and the three spaces before a
 * dash nest it under its numbered item. Indenting the whole text to match the code would alter how
 * Markdown reads it. A backtick or `${` in the wording would need a backslash, as this is a
 * template literal.
 */
export default {
  pageTitle: 'Nguyên tắc cộng đồng',
  content: `## Những nhân vật sẽ bị chặn

Mọi người đều cần được cảm thấy an toàn trên Kivotalk. Chúng tôi sẽ chặn nhân vật nếu hình ảnh, văn bản hoặc tin nhắn của nhân vật đó chứa bất kỳ nội dung nào sau đây:

1. Nội dung tình dục gây tổn hại đến con người, chẳng hạn:
   - CSAM/CP hoặc bất kỳ nội dung tình dục nào liên quan đến trẻ vị thành niên
   - Bạo lực tình dục hoặc quan hệ tình dục không có sự đồng thuận
   - Hình ảnh tình dục của người thật
2. Bạo lực cực đoan, chẳng hạn:
   - Tra tấn, hành vi tàn ác hoặc cảnh máu me (gore)
   - Cổ xúy tự tử, tự làm hại bản thân hoặc khủng bố
3. Thù ghét và quấy rối: công kích người khác vì chủng tộc, quốc tịch, tôn giáo, giới tính, xu hướng tính dục hoặc tình trạng khuyết tật của họ.

## Điều gì xảy ra khi nhân vật bị chặn

Khi một nhân vật bị chặn, những thay đổi sau áp dụng với tất cả mọi người:

- Truy cập: Không thể tìm thấy nhân vật trên Kivotalk nữa.
- Tương tác: Không thể gửi tin nhắn mới cho nhân vật.
- Lịch sử: Bạn vẫn đọc được các cuộc trò chuyện cũ nhưng không thể trò chuyện tiếp.

## Hình thức xử lý đối với nhà sáng tạo

Ai cũng có thể mắc lỗi. Tuy nhiên, nếu bạn vi phạm các nguyên tắc này nhiều lần, chúng tôi sẽ hạn chế tài khoản của bạn.

Khi đó, bạn sẽ chịu những hạn chế sau:

- Hồ sơ: Trang hồ sơ của bạn bị ẩn.
- Nhân vật mới: Bạn không thể tạo hoặc đăng nhân vật công khai nữa.
`,
} satisfies Namespace<'communityGuide'>;
