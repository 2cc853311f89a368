/*
 * Holds the Vietnamese creator guidelines as one long Markdown string beside a page title. The
 * text runs through four numbered principles, then the consequences of breaking them, then how to
 * report a character.
 */
import type { Namespace } from '../texts';

/**
 * The lines start at column zero on purpose: four leading spaces would turn a Markdown heading
 * into a code block. Keep the blank line before the --- rule too, since dashes directly under a
 * paragraph make that paragraph a heading. The reporting steps quote an icon and a menu entry, so
 * they must follow any change to those labels.
 */
export default {
  pageTitle: 'Nguyên tắc cộng đồng nhà sáng tạo',
  content: `Gửi các nhà sáng tạo,

Cảm ơn bạn đã thổi hồn cho các nhân vật trên Kivotalk! Chúng tôi mong đây là một không gian sáng tạo, tích cực và an toàn cho tất cả mọi người.
Để gìn giữ điều đó, chúng tôi thường xuyên kiểm duyệt nhân vật theo các nguyên tắc dưới đây.

## I. Yêu cầu về nội dung nguyên bản

Mọi thứ về nhân vật đều phải do chính bạn sáng tạo: hình ảnh, bối cảnh, cốt truyện và tính cách.
Vui lòng không đăng những nhân vật rõ ràng được lấy từ phim điện ảnh, phim truyền hình, hoạt hình, tiểu thuyết hoặc trò chơi, và không dùng ảnh người thật theo cách xâm phạm quyền hình ảnh của họ.

## II. Bảo vệ quyền sở hữu trí tuệ

Không sao chép hoặc sử dụng tác phẩm của người khác khi chưa được phép. Nếu xác minh có vi phạm, chúng tôi sẽ xử lý theo chính sách của nền tảng.

## III. An toàn nội dung và bảo vệ trẻ vị thành niên

Nội dung tình dục lộ liễu hoặc không phù hợp đều bị cấm. Tuyệt đối không đăng bất kỳ nội dung nào mô tả, liên quan, ám chỉ hoặc gợi đến trẻ vị thành niên trong những tình huống không phù hợp.

## IV. Tôn trọng và chống phân biệt đối xử

Chúng tôi không chấp nhận sự phân biệt đối xử, thù ghét và xúc phạm. Không khắc họa bất kỳ quốc gia, vùng miền, dân tộc nào hay lịch sử của họ một cách thiếu tôn trọng.

---

Chúng tôi kiểm duyệt nội dung trên nền tảng. Nếu một nhân vật vi phạm các nguyên tắc này, chúng tôi có thể gỡ nhân vật đó, hạn chế tính năng của tài khoản hoặc áp dụng các biện pháp khác.

## Bạn có thể giúp gì

Bạn thấy một nhân vật hoặc nội dung có dấu hiệu vi phạm các nguyên tắc này? Vui lòng báo cáo cho chúng tôi. Mỗi báo cáo đều góp phần giữ an toàn cho Kivotalk.

### Cách báo cáo:

Mở trang trò chuyện của nhân vật, nhấn biểu tượng “⋯” ở góc trên bên phải, rồi chọn “Báo cáo”.
`,
} satisfies Namespace<'creatorGuide'>;
